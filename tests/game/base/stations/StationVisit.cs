using System.Numerics;
using Engine;
using Game;
using Game.Data;
using Game.Entity;
using Tests.Core;

namespace Tests.Base;

/// <summary>A scene with open stations, a finger for their buttons, and a wall clock that runs on across restarts.</summary>
public sealed class StationVisit(int task = StationVisit.AllOpen, string scene = "stations") : IDisposable
{
    /// <summary>The task that opens the last of the workshops.</summary>
    public const int AllOpen = 15;

    public GameRun Run { get; private set; } = GameRun.InFirstLevel(task: task, scene: scene);

    public World World => Run.World;

    public ManualWall Wall => (ManualWall)World.Wall;

    public CharacterController Character => Run.Get<CharacterController>();

    /// <summary>Closes the game, and starts it again after a while.</summary>
    /// <param name="isKilled">The game gets no chance to save.</param>
    public void Restart(TimeSpan after, bool isKilled = false)
    {
        var (files, now) = (isKilled ? Run.CopyFiles() : Run.Files, Wall.GetUtcNow() + after);
        Dispose();
        Run = GameRun.InFirstLevel(files, task: task, now: now, scene: scene);
        Run.Step();
    }

    public void Minimise(TimeSpan time)
    {
        World.NotifyPause(true);
        Wall.Pass(time);
        World.NotifyPause(false);
        Run.Step();
    }

    public void GoTo(Vector3 place, float thenSeconds = 0.8f)
    {
        Character.Get<StateSwitcherCharacterView>()!.Model.CallSetToEvent(place);
        Run.Run(thenSeconds);
    }

    public void Leave(float thenSeconds = 0.8f) => GoTo(new Vector3(0, 0, -5), thenSeconds);

    /// <summary>The object of this name below another one, if it can be seen.</summary>
    public static SceneObject? Shown(SceneObject root, string name)
    {
        var parts = new List<Component>();
        root.GetAllInChildren(parts);
        return parts.Find(part => part.Object.Name == name)?.Object;
    }

    /// <summary>Presses with the pointer, so whatever covers the element gets the press instead.</summary>
    /// <param name="times">Further presses follow quickly at the same place.</param>
    public void Press(SceneObject? element, int times = 1)
    {
        Assert.NotNull(element);
        var place = UserInterface.PlaceOf((UiRect)element.Transform, new Vector2(0.5f))!.Value;

        for (var i = 0; i < times; i++)
        {
            Run.Finger.Press(place);
            Run.Step();
            Run.Finger.Release();
            Run.Step();
        }
    }

    public ResourceData Resource(string name) => Run.Resource(name);

    public int Wallet(string name) => Run.Wallet(name);

    public void SetWallet(params (string Name, int Count)[] amounts)
    {
        ResourcesSaveHandler.RemoveAllResources();

        foreach (var (name, count) in amounts)
            Run.Give(name, count);
    }

    public void Dispose()
    {
        var errors = Run.Errors.ToList();
        Run.Dispose();
        Assert.Empty(errors);
    }
}
