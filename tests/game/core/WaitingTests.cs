/*
 * Compares the saved countdowns of tools, crafts, turrets, the shelter and companions with the
 * wall clock after a series of disturbances. BeginAll starts them together and notes the moment in
 * _began; Happen then turns each word of a test row into play, a pause, a change of scene or a
 * restart. SavedSeconds reads back what is left, which must be Whole less the time since _began.
 * Restart replaces _run, so nothing taken from the earlier run may be used after it.
 */
using Engine;
using Game;
using Game.Core;
using Game.Events;
using Game.NPCs;
using Game.Shelter;
using SaveLoadSystem;
using Tests.People;

namespace Tests.Core;

/// <summary>Everything that a player can wait for, at once. Whatever happens meanwhile, each second counts once.</summary>
public sealed class WaitingTests : IDisposable
{
    /// <summary>
    /// More than eleven days, so that no countdown reaches zero during a test and hides seconds
    /// that were counted twice.
    /// </summary>
    private const int Whole = 1_000_000;
    private const int Task = 40;

    /// <summary>Timers count whole seconds, and begin anew with each start and each visit.</summary>
    private const double Tolerance = 1.6;

    /// <summary>
    /// The test framework makes a new instance for each row, so every row begins with a fresh run.
    /// </summary>
    private GameRun _run = GameRun.InFirstLevel(task: Task);
    private DateTimeOffset _began;

    /// <summary>
    /// Each row is a list of words for Happen, parted by single spaces and played from left to
    /// right.
    /// </summary>
    [Theory]
    [InlineData("play")]
    [InlineData("playSlowly")]
    [InlineData("openWindow wait closeWindow play")]
    [InlineData("minimise restore minimise restore minimise restore minimise restore")]
    [InlineData("sleep play")]
    [InlineData("play quit play quit play")]
    [InlineData("play kill play kill play")]
    [InlineData("openWindow wait quit")]
    [InlineData("openWindow wait kill")]
    [InlineData("minimise quit")]
    [InlineData("minimise kill")]
    [InlineData("raid minimise restore home")]
    [InlineData("raid quit")]
    [InlineData("raid kill")]
    [InlineData("flight home")]
    [InlineData("setClockBack play raid home quit")]
    [InlineData("takeForOlderGame quit")]
    [InlineData("takeForOlderGame quit minimise restore kill")]
    [InlineData("takeForOlderGame raid minimise restore minimise restore home")]
    [InlineData("takeForOlderGame raid quit")]
    [InlineData("takeForOlderGame raid minimise kill")]
    public void Each_second_counts_once(string events)
    {
        BeginAll();
        // The countdowns were written straight into the save, so a restart is needed for the game
        // to load them and set its timers going. It also moves the clock on by a minute.
        Restart(_run.Files);
        Happen("play");

        foreach (var happening in events.Split(' '))
            Happen(happening);

        // What is compared is the saved state, not the running timers, so the game must run once
        // more to bring the save up to date, above all after a row that ends in a restart.
        Happen("play");
        // The minute of one restart alone would leave 1,000,000 - 60 = 999,940. Time in pauses,
        // sleep and other scenes counts in the same way.
        var expected = Whole - (_run.Wall.GetUtcNow() - _began).TotalSeconds;
        // The name is put on both sides only to show in a failure which countdown is off; Within
        // compares the seconds alone.
        Assert.All(SavedSeconds(), saved => Assert.Equal((saved.Countdown, expected), saved, Within));
    }

    [Fact]
    public void The_game_knows_when_it_was_left_and_says_when_the_player_is_back()
    {
        var away = new List<TimeSpan>();
        EventHolder<ApplicationEvents.OnApplicationPause>.AddListener(_ => away.Add(GeneralSaveHandler.TimeDifference));
        Assert.Equal(TimeSpan.Zero, GeneralSaveHandler.TimeDifference);

        _run.World.NotifyPause(true);
        _run.Wall.Pass(TimeSpan.FromHours(1));
        // Leaving must not reach the listener; only the return does, once, with the whole hour.
        Assert.Empty(away);

        _run.World.NotifyPause(false);
        Assert.Equal([TimeSpan.FromHours(1)], away);

        // Taken before Restart adds its minute, so the test fails if the new run reports its own
        // start instead of the moment of leaving.
        var left = GameStatics.Now;
        Restart(_run.Files);
        Assert.Equal(left, _run.Saved.General.SavedLastTime);
    }

    public void Dispose() => _run.Dispose();

    private static bool Within((string Countdown, double Seconds) expected, (string Countdown, double Seconds) saved) =>
        Math.Abs(expected.Seconds - saved.Seconds) <= Tolerance;

    private void BeginAll()
    {
        CharacterSaveHandler.SetToolProgressType(UpgradeProgressType.Upgrade);
        CharacterSaveHandler.SetToolTargetDuration(Whole);
        CharacterSaveHandler.SetWeaponProgressType(UpgradeProgressType.Upgrade);
        CharacterSaveHandler.SetWeaponTargetDuration(Whole);
        CraftSaveHandler.Add(new(1, CraftProgressType.Upgrade, Whole, 1));
        ShelterSaveHandler.SaveTime(TimeSpan.FromSeconds(Whole));

        // Building and upgrading are separate phases, so each gets a site. SavedSeconds finds them
        // by position, 0 and 1, and therefore relies on this order.
        foreach (var (site, phase) in ((int, TurretProgressType)[])[(1, TurretProgressType.Build), (2, TurretProgressType.Upgrade)])
        {
            TurretSaveHandler.Add(new(site, phase, Whole, []));
            TurretSaveHandler.SetTurretTargetDuration(site, Whole);
        }

        var companions = _run.Get<NPCSceneManager>().SaveHandler;
        companions.SaveAsRescued(1);
        companions.SaveUpgradeUpdate(1, Whole);
        companions.SaveAsRescued(2);
        companions.SaveRecoveryUpdate(2, Whole);
        // Noted last, when all countdowns have their full length.
        _began = _run.Wall.GetUtcNow();
    }

    /// <summary>What a kill would leave.</summary>
    private IEnumerable<(string Countdown, double Seconds)> SavedSeconds()
    {
        var (saved, companions) = (_run.Saved, _run.Get<NPCSceneManager>().SaveHandler);
        yield return ("tool", saved.Tool.LeftDuration);
        yield return ("gun", saved.Weapon.LeftDuration);
        yield return ("craft", saved.Craft.craftSaveUnits[0].LeftDuration);
        yield return ("shelter", saved.Shelter.timerDuration_Seconds);
        yield return ("turret", saved.Turret.turretSaveUnits[0].LeftDuration);
        yield return ("turret's upgrade", saved.Turret.turretSaveUnits[1].LeftDuration);
        yield return ("training", companions.GetSavedNPCBy(1)!.Timer);
        yield return ("recovery", companions.GetSavedNPCBy(2)!.Timer);
    }

    /// <summary>
    /// Throws on an unknown word, so a misspelt row fails instead of testing nothing.
    /// </summary>
    private void Happen(string happening)
    {
        switch (happening)
        {
            case "play": _run.Run(3); break;
            case "wait": _run.Run(20); break;
            // The next run gets the same folder, including whatever Dispose still writes into it.
            case "quit": Restart(_run.Files); break;
            // The files are copied before Restart disposes the run, so anything written while
            // closing is missing from the copy, as after a real kill.
            case "kill": Restart(_run.CopyFiles()); break;
            case "raid": Enter("Depot"); break;
            case "flight": Enter("Flight"); break;
            case "home": Enter("FirstLevel"); break;
            // A round of minimise and restore takes 20.3 + 0.7 = 21 seconds. If each lost its 0.7,
            // four rounds would be 2.8 seconds off, more than Tolerance allows.
            case "restore": _run.World.NotifyPause(false); _run.Run(0.7f); break;
            case "sleep": _run.Wall.Adjust(TimeSpan.FromSeconds(40)); break;

            // Longer frames than the game lives through.
            case "playSlowly":
                // 40 frames add 12 seconds to the wall clock on top of what the steps themselves
                // take.
                for (var frame = 0; frame < 40; frame++)
                {
                    _run.Wall.Pass(TimeSpan.FromSeconds(0.3));
                    _run.Step();
                }

                break;

            case "openWindow":
                // An open window stops game time, so a countdown that followed scaled time would
                // stand still during the wait.
                GameRun.Raise(new UIEvents.Shop.OnEnterPress());
                Assert.Equal(0, _run.World.Time.Scale);
                break;

            case "closeWindow":
                GameRun.Raise(new UIEvents.Shop.OnExitPress());
                Assert.Equal(1, _run.World.Time.Scale);
                break;

            case "minimise":
                // Stays paused until a restore, so a quit or kill that follows happens in the
                // background.
                _run.World.NotifyPause(true);
                _run.Wall.Pass(TimeSpan.FromSeconds(20.3));
                break;

            case "setClockBack":
                _run.Wall.Adjust(TimeSpan.FromHours(-1));
                // Moving the start back by the same hour leaves the expected time unchanged: the
                // turned clock must neither give nor take seconds.
                _began -= TimeSpan.FromHours(1);
                break;

            case "takeForOlderGame": TakeForOlderGame(); break;
            default: throw new ArgumentException(happening);
        }
    }

    private void Enter(string scene)
    {
        _run.World.Scenes.Load(scene);
        // Loading takes effect only while the game runs, so the scene has to be awaited before its
        // own four seconds begin.
        _run.Until(() => _run.Scene == scene);
        _run.Run(4);
    }

    private void Restart(DataFolder files)
    {
        // The clock belongs to the old run and must be read before that is disposed.
        var now = _run.Wall.GetUtcNow().AddMinutes(1);
        _run.Dispose();
        _run = GameRun.InFirstLevel(files, task: Task, now: now);
    }

    /// <summary>Older games have saved one moment for all countdowns.</summary>
    private void TakeForOlderGame()
    {
        // Only the common moment is kept, set to now. Every moment that a countdown or the camp
        // saved for itself is cleared, so the next load has nothing else to reckon from.
        var (saved, preferences) = (_run.Saved, _run.World.Preferences);
        (saved.General.SavedLastTime, saved.General.OlderLastTime) = (GameStatics.Now, default);
        saved.Tool.SavedLastTime = saved.Weapon.SavedLastTime = default;
        saved.Craft.craftSaveUnits.ForEach(run => run.SavedLastTime = default);
        saved.Turret.turretSaveUnits.ForEach(site => site.SavedLastTime = default);
        preferences.SetText(Camp.SaveKey, Camp.WithoutMoments(preferences.GetText(Camp.SaveKey)));
    }
}
