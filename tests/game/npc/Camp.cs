using System.Numerics;
using System.Text.RegularExpressions;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Core;

namespace Tests.People;

/// <summary>A running game with people in it, and the steps that a player takes with them.</summary>
public sealed class Camp(GameRun run) : IDisposable
{
    public const string SaveKey = "NPC_SAVE_DATA";

    public GameRun Run => run;

    public World World => run.World;

    public ShooterNPCController Rowan => run.Find<ShooterNPCController>();

    public SkylerNPCController Skyler => run.Find<SkylerNPCController>();

    public SohaNPCController Soha => run.Find<SohaNPCController>();

    public NPCSaveHandler Saves => run.Get<NPCSceneManager>().SaveHandler;

    /// <summary>The line of dialogue that is on the screen.</summary>
    public Label? Line => run.Get<DialogueNPCCanvas>().Object.GetInChildren<Label>() is { IsRunning: true } label ? label : null;

    /// <summary>The HUD is there, and the player can walk.</summary>
    public bool IsPlayerFree
    {
        get
        {
            var character = run.Get<CharacterController>();
            var start = character.GetPosition();
            run.Finger.Press(new Vector2(200, 200));
            run.Step();
            run.Finger.MoveTo(200, 100);
            run.Run(0.2f);
            run.Finger.Release();
            run.Step();
            return Vector3.Distance(start, character.GetPosition()) > 0.1f && run.Get<UISMController>().IsInGame;
        }
    }

    /// <summary>The demo scene with all people in the yard.</summary>
    /// <param name="prepare">Runs before the scene loads.</param>
    public static Camp Open(Action<World>? prepare = null, DataFolder? files = null)
    {
        var run = new GameRun(files, "people");
        prepare?.Invoke(run.World);
        run.Until(() => run.Scene == "people" && run.Get<UISMController>().IsInGame);
        run.Run(0.3f);
        return new Camp(run);
    }

    /// <summary>With one companion at his post.</summary>
    public static Camp With(int id) => Open(world => world.Preferences.SetText(SaveKey, Stored(id, 0, 0, 1)));

    public static string Stored(int id, int state, int timer, int level) =>
        $$"""{"_savedNPC":[{"_id":{{id}},"_npcState":{{state}},"_timer":{{timer}},"_upgradeLevel":{{level}}}]}""";

    /// <summary>What an older game would have stored, which has no moment for each timer.</summary>
    public static string WithoutMoments(string stored) => Regex.Replace(stored, ",\"_savedLastTime\":\"[^\"]*\"", "");

    /// <summary>Ends this game, and starts it again after a time away.</summary>
    public Camp Restart(int secondsAway = 0)
    {
        var wall = (ManualWall)World.Wall;
        var passed = wall.GetUtcNow() - wall.Start + TimeSpan.FromSeconds(secondsAway);
        Dispose();
        return Open(world => ((ManualWall)world.Wall).Pass(passed), run.Files);
    }

    public void Give(params (string Resource, int Count)[] goods)
    {
        foreach (var (resource, count) in goods)
            run.Give(resource, count);
    }

    /// <summary>What it takes to train Rowan up to a level.</summary>
    public List<ResourceCapacity> TrainingPrice(int level) => run.World.Assets.Get<NPCUpgradeData>($"rowan_{level}").Resources;

    /// <summary>Ends Rowan's training by a skip that is free, however long it takes.</summary>
    public void SkipTraining()
    {
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { MaxFreeSkipSeconds = int.MaxValue };
        Tap<AdvertisementButton>(Rowan);
    }

    /// <summary>Puts the player into a person's zone, and waits for the camera.</summary>
    public void Visit(Component person) => GoTo(person.Object.GetInChildren<CharacterNPCTrigger>()!.Transform.Position - Vector3.UnitZ);

    public void GoTo(Vector3 place)
    {
        run.Get<CharacterController>().Get<StateSwitcherCharacterView>()!.Model.CallSetToEvent(place);
        run.Run(0.4f);
    }

    public void StepAside() => GoTo(new Vector3(-4, 0, -10));

    public bool Shows<T>(Component? owner = null) where T : Component => Shown<T>(owner) is not null;

    /// <summary>Taps the middle of a button with the finger.</summary>
    public void Tap<T>(Component? owner = null) where T : Component => Tap(Assert.IsAssignableFrom<T>(Shown<T>(owner)).Object);

    public void Tap(SceneObject button) => run.Click(button);

    /// <summary>All lines of the talk in which somebody is rescued.</summary>
    public IEnumerable<string> TalkOf(string person) =>
        World.Assets.Get<NPCData>(person).Dialogue.Select(line => line.LocalizationText!.LocalizationObject!.DefaultVariant.TextVariant);

    /// <summary>The lines that are shown until a condition holds.</summary>
    public List<string> Listen(Func<bool> until)
    {
        var lines = new List<string>();

        run.Until(() =>
        {
            if (Line is { } line && line.Text != lines.LastOrDefault())
                lines.Add(line.Text);

            return until();
        });

        return lines;
    }

    public void BeginWave()
    {
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        run.Run(0.8f);
    }

    public void EndWave()
    {
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        run.Run(0.4f);
    }

    /// <summary>An enemy of a wave, on its way to the motorbike.</summary>
    public ZombieController Send(Vector3 at, string enemy = "zombie")
    {
        var zombie = run.CallEnemy(enemy);
        zombie.SetAt(at, -Vector3.UnitZ);
        zombie.WaveAttackSpawn();
        return zombie;
    }

    public void Dispose()
    {
        var errors = run.Errors.Where(error => !error.Contains("can't be read")).ToList();
        run.Dispose();
        Assert.Empty(errors);
    }

    private T? Shown<T>(Component? owner) where T : Component =>
        (owner is null ? World.Objects.Find<T>() : owner.Object.GetInChildren<T>()) is { IsRunning: true } shown ? shown : null;
}
