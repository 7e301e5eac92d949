/*
 * Drives JsonRemotesConfig by method name: a Read method logs the present values as JSON, and a
 * Write method applies the text held in Vantrel.remoteConfig. A row names the config property, the
 * method, the key to change and a subject. The subject picks a helper that starts its own game,
 * calls the change it was handed, plays until the value can be seen and returns it. The change has
 * to come before the work is ordered, the turret is built or the wave starts.
 */
using System.Text.RegularExpressions;
using Game;
using Game.Config;
using Game.Entity;
using Game.Events;
using Tests.Base;
using Tests.Core;
using Tests.People;
using Tests.Turrets;

namespace Tests.Data;

/// <summary>Each remote text is exported, has one number changed, comes back, and shows in the running game.</summary>
public sealed class RemoteOverrideTests
{
    /// <summary>
    /// Replaces the number wherever the key occurs in a text, so it does not matter which level or
    /// record a helper meets.
    /// </summary>
    private const int Changed = 37;

    /// <summary>
    /// The last argument is for a text whose Read and Write methods differ in name: TurretUpgrades
    /// is exported by ReadTurretUpdateJson and applied by WriteTurretUpgradesJson.
    /// </summary>
    [Theory]
    [InlineData("ToolUpgrade", "Tool", "_minutes", "tool")]
    [InlineData("WeaponUpgrade", "Weapon", "_minutes", "gun")]
    [InlineData("Crafts", "Crafts", "_minutes", "craft")]
    [InlineData("TurretBuilds", "TurretBuild", "_minutes", "site")]
    [InlineData("TurretUpgrades", "TurretUpgrades", "_minutes", "site_upgrade", "TurretUpdate")]
    [InlineData("Waves", "Waves", "Count", "wave")]
    [InlineData("NPC", "NPC", "_health", "companion")]
    [InlineData("BoostTurrets", "Boost", "CharacterDamageCoef", "boost")]
    [InlineData("BallisticTurrets", "Ballistic", "Damage", "mortar")]
    [InlineData("ColtTurrets", "Colt", "Damage", "colt")]
    [InlineData("FlamethrowerTurrets", "Flamethrower", "MainDamage", "flamethrower")]
    [InlineData("FreezerTurrets", "Freezer", "Damage", "freezer")]
    [InlineData("FrostAroundTurrets", "FrostAround", "Damage", "frost_emitter")]
    [InlineData("LazerTurrets", "Lazer", "Damage", "laser")]
    [InlineData("TeslaTurrets", "Tesla", "Damage", "tesla")]
    public void An_override_reaches_what_it_tunes(string text, string operation, string key, string subject, string? export = null)
    {
        // The companion gets Receive alone, without the Write call, to show that loading a scene
        // is enough to apply its text.
        var seen = subject switch
        {
            "tool" or "gun" or "craft" => MinutesOfWork(subject, Override),
            "site" or "site_upgrade" => MinutesAtSite(isUpgrade: subject == "site_upgrade", Override),
            "wave" => EnemiesOfAKind(Override),
            "companion" => HealthOfCompanion(Receive),
            "boost" => BoostOfDamage(Override),
            _ => FirstHit(subject, Override),
        };

        Assert.Equal(Changed, seen);

        void Receive(GameRun run)
        {
            Call($"Read{export ?? operation}Json");
            // The export has to be the newest log entry. The key may stand plain or as a backing
            // field, so "_minutes":2 becomes "_minutes":37 and <Damage>k__BackingField is found by
            // Damage. The opening quote keeps Damage from matching inside MainDamage.
            var changed = Regex.Replace(run.Logged.Last(), $"(?<=\"(<{key}>k__BackingField|{key})\":)[0-9.]+", $"{Changed}");
            typeof(RemoteGameConfig).GetProperty(text)!.SetValue(Vantrel.remoteConfig, changed);
        }

        void Override(GameRun run)
        {
            Receive(run);
            Call($"Write{operation}Json");
        }
    }

    private static void Call(string operation) => typeof(JsonRemotesConfig).GetMethod(operation)!.Invoke(GameConfig.Instance.JsonRemotes, null);

    private static int MinutesOfWork(string kind, Action<GameRun> change)
    {
        using var visit = new StationVisit();
        change(visit.Run);
        var work = TimedWork.Of(kind, visit);
        work.Prepare();
        visit.Press(work.OrderButton);
        visit.Run.Until(() => work.SecondsLeft is not null);

        // Whole division drops the seconds: 2,250 seconds are 37 minutes.
        if (kind != "craft")
            return work.SecondsLeft!.Value / 60;

        var secondsForTenPieces = 0;
        // The listener answers during Raise, so the number can be read on the next line. It covers
        // ten pieces: 22,200 / 10 / 60 is 37.
        GameRun.Raise(new CraftEvent.OnTimeSkipRequest(seconds => secondsForTenPieces = seconds));
        return secondsForTenPieces / 10 / 60;
    }

    private static int MinutesAtSite(bool isUpgrade, Action<GameRun> change)
    {
        using var player = new Builder(site: 1);
        change(player.Run);
        player.Pay();
        player.Choose();

        // An upgrade is ordered only once the first build has been waited out and claimed, and its
        // price is in the wallet.
        if (isUpgrade)
        {
            player.Wait();
            player.Claim();
            player.Give(player.Site.Data.Upgrades[0].Resources);
            player.OrderUpgrade();
        }

        var left = 0;
        GameRun.Raise(new TurretEvents.OnTimeSkipRequest(player.ID, seconds => left = seconds));
        return left / 60;
    }

    private static int EnemiesOfAKind(Action<GameRun> change)
    {
        using var run = GameRun.InFirstLevel();
        // Listening has to begin before the start button, or the announcement of the task would be
        // missed.
        var targets = GameRun.Hear<TaskEvents.Progression.OnDefenceTaskInit>();
        // The task's target sums the enemies of the bundles. With 4 bundles of 37 it would be 148,
        // and 148 / 4 gives back the count of one.
        var bundles = run.World.Assets.Get<Game.Data.WaveSequenceData>("wave_1").WaveCondition.EnemyWaves.Sum(wave => wave.EnemyBundle.Count);
        change(run);
        GameRun.Raise(new UIEvents.OnStartButton());
        return Assert.Single(targets).Target / bundles;
    }

    /// <summary>The game applies this text by itself, when the people of a scene arrive.</summary>
    private static int HealthOfCompanion(Action<GameRun> receive)
    {
        using var camp = Camp.With(1);
        // The old companion is still there while the scene loads. Waiting for a different one
        // keeps the old health from being read.
        var before = camp.Rowan;
        receive(camp.Run);
        camp.World.Scenes.Load(camp.Run.Scene);
        camp.Run.Until(() => camp.Rowan is { } rowan && rowan != before);
        camp.Run.Run(seconds: 1);
        return camp.Rowan.Model.UpgradeData.Health;
    }

    private static int BoostOfDamage(Action<GameRun> change)
    {
        using var ground = new ProvingGround();
        change(ground.Field.Run);
        ground.Build("boost");
        var character = ground.Field.Run.Get<CharacterController>();
        character.Get<StateSwitcherCharacterView>()!.Model.CallSetToEvent(ProvingGround.At(2, 0));
        ground.Run(seconds: 1);
        // Applied to a damage of 1, the boost shows the coefficient itself.
        return character.GetBoost.Apply(BoostType.Damage, 1);
    }

    private static int FirstHit(string kind, Action<GameRun> change)
    {
        using var ground = new ProvingGround();
        change(ground.Field.Run);
        ground.Build(kind);
        var zombie = ground.Put(-5, 0);
        ground.Until(() => zombie.Hits.Count > 0);
        return zombie.Hits[0].Damage;
    }
}
