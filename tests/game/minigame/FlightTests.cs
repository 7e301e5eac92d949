/*
 * Plays the motorcycle chase with a simulated finger, and checks the gun, the enemies, the barrels
 * and the way to the next scene. The constructor brings a game to the Flight scene. A test then
 * moves time on by steps or seconds, and reads the outcome from components or events. Tests that
 * quit and start again put a second game into the shared field, and the lookups follow it because
 * they search at each use. Dispose asserts that the game held there last has logged no errors.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Core;
using Game.MiniGame;
using Tests.Core;

namespace Tests.MiniGame;

public sealed class FlightTests : IDisposable
{
    private static readonly Vector2 Middle = new(640, 360);

    private GameRun _run = new(firstStop: "Flight");

    public FlightTests()
    {
        _run.Until(() => _run.Scene == "Flight");
        _run.Saved.Tutorial.SetAsComplited();
    }

    private EnemyManager Horde => _run.Find<EnemyManager>();

    private MinigunController Gun => _run.Find<MinigunController>();

    private MotorcycleController Motorcycle => _run.Find<MotorcycleController>();

    [Fact]
    public void The_lesson_waits_for_a_touch_that_begins_behind_the_gun()
    {
        // The touch comes before the gun runs, so holding it still for three seconds must not
        // start the ride.
        _run.Finger.Press(Middle);
        _run.Until(() => Gun.IsRunning);
        _run.Run(3);

        Assert.False(Motorcycle.IsUnderWay);
        Assert.Equal(7, All<Hole>().Count);
        Assert.Equal(1, _run.Find<Cover>().Object.GetInParents<CanvasGroup>()!.Alpha);

        _run.Finger.Release();
        _run.Step();
        _run.Finger.Press(Middle);
        _run.Run(1);

        Assert.True(Motorcycle.IsUnderWay && Motorcycle.Transform.Position.Z > 3);
        Assert.Equal(1, _run.World.Time.Scale);
        Assert.False(_run.Find<Cover>().IsRunning);
    }

    [Fact]
    public void A_finger_held_since_the_film_takes_the_gun_once_it_moves_and_drops_it_when_it_is_lifted()
    {
        _run.Finger.Press(Middle);
        _run.Until(() => Gun.IsRunning);
        // A move of 20 pixels takes the gun, though the same early touch held still does not.
        _run.Finger.MoveTo(Middle + new Vector2(20, 0));
        _run.Run(1);
        Assert.True(Gun.IsAim && Motorcycle.IsUnderWay);

        _run.Finger.Release();
        _run.Step();
        Assert.False(Gun.IsAim);
    }

    [Theory]
    [InlineData(-120, 0, 3)]
    [InlineData(-120, 0, 60)]
    [InlineData(40, 50, 20)]
    [InlineData(0, -70, 20)]
    public void The_marker_goes_with_the_pointer_at_any_pace(float right, float up, int frames)
    {
        var aims = GameRun.Hear<MinigunEvents.OnAim>();
        Begin();
        // Begin has to bring at least one OnAim first, or the index from the end would throw.
        var before = _run.World.Cameras.ToScreen(aims[^1].worldPos);

        for (var frame = 1; frame <= frames; frame++)
        {
            // The vector is multiplied before it is divided, so there is no integer division and
            // the last frame lands on the full drag. A drag of 120 pixels goes at 40 a frame over
            // 3 frames, and at 2 a frame over 60.
            _run.Finger.MoveTo(Middle + (new Vector2(right, up) * frame / frames));
            _run.Step();
        }

        _run.Step();
        var drag = new Vector3(right, up, 0);
        // Depth is dropped, since the drag has none. The marker may be off by 30 percent of the
        // drag, which is 36 pixels for 120.
        var moved = (_run.World.Cameras.ToScreen(aims[^1].worldPos) - before) with { Z = 0 };
        Assert.True(Vector3.Distance(drag, moved) < drag.Length() * 0.3f, $"The marker has moved by {moved}.");
    }

    [Fact]
    public void A_held_gun_fires_at_its_pace_and_a_kill_ends_as_a_ragdoll_on_the_road()
    {
        var hits = new List<EnemyController>();
        // Listening starts before Begin, so the hits include the 0.4 seconds that Begin runs, and
        // the range below covers about 1.4 seconds of fire.
        Horde.Enemies.ToList().ForEach(enemy => enemy.OnDamage += _ => hits.Add(enemy));
        Begin();
        _run.Run(1);
        Assert.InRange(hits.Count, 5, 20);

        var victim = hits[0];
        var bar = victim.Object.GetInChildren<EnemyHealthBar>()!;
        Assert.True(bar.IsRunning);

        Kill(victim);
        _run.Run(4);

        Assert.False(bar.IsRunning || victim.Get<Collider>()!.Enabled);
        Assert.InRange(victim.Object.Find("Figure/head")!.Transform.Position.Y, 0, 0.8f);
    }

    [Fact]
    public void Barrels_go_up_in_a_chain_and_throw_the_living_only()
    {
        var row = All<ExplosionBarrelController>().Take(3).ToList();
        var (victim, corpse) = (Horde.Enemies[^1], Horde.Enemies[^2]);
        victim.Transform.Position = corpse.Transform.Position = row[0].Transform.Position + Vector3.UnitX;
        // The victim stays one unit beside the first barrel, while the corpse ends up at (1, 0,
        // -2) from it.
        corpse.Transform.Position -= Vector3.UnitZ * 2;
        _run.Run(0.1f);
        Kill(corpse);

        row[0].Damage(10);
        // The blast takes time: right after the damage, neither the next barrel nor the victim is
        // dead.
        Assert.False(row[1].IsDeath || victim.IsDeath);
        _run.Run(1);

        Assert.All(row, barrel => Assert.False(barrel.Object.Find("Drum")!.IsActive));
        // One kill is the corpse, from before the blast, and the other is the victim, so the blast
        // must not count the corpse again.
        Assert.Equal(2, Horde.KilledCount);
        // The expected force is (3120, 2080, 0): upwards, and along X to the side where the victim
        // stands.
        Assert.True(Vector3.Distance(new Vector3(0.6f, 0.4f, 0) * 5200, victim.LastDamageData.aditionalForce) < 50);
    }

    [Fact]
    public void After_five_minutes_without_a_shot_all_enemies_are_still_behind_the_motorcycle()
    {
        Begin();
        _run.Finger.Release();
        var end = _run.World.Time.Now + 300;
        _run.UntilLater(() => _run.World.Time.Now > end);

        Assert.All(Horde.Enemies, enemy => Assert.InRange(Vector3.Distance(enemy.Transform.Position, Motorcycle.Transform.Position), 0, 26));
        Assert.Equal("Flight", _run.Scene);
    }

    [Fact]
    public void The_twentieth_kill_leads_to_the_pier_where_he_walks_on_the_planks_and_starts_next_time()
    {
        var reached = 0;
        Horde.OnTargetKillReached += () => reached++;
        Begin();
        _run.Finger.Release();

        Horde.Enemies.Take(19).ToList().ForEach(Kill);
        Assert.Equal(0, reached);
        // A scratch leaves the last enemy alive, so that its health bar can be seen to go while
        // the scene is still Flight.
        Horde.Enemies[^1].Damage(new DamageData(1, default, default, default));
        // These are kills 20 and 21. The one beyond the target must neither raise the event again
        // nor add to the count.
        Horde.Enemies.Skip(19).Take(2).ToList().ForEach(Kill);
        Assert.Equal((1, 20), (reached, Horde.KilledCount));

        _run.Until(() => !Horde.Enemies[^1].Object.GetInChildren<EnemyHealthBar>(includeInactive: true)!.IsRunning);
        Assert.Equal("Flight", _run.Scene);

        _run.Until(() => _run.Scene == "Pier");
        _run.Run(2);
        _run.Finger.Press(Middle);
        _run.Step();
        _run.Finger.MoveTo(Middle - new Vector2(0, 90));
        _run.Run(8);

        Assert.InRange(_run.Find<Game.Entity.CharacterController>().GetPosition().Z, -1, 1);
        Assert.Contains(All<AudioSource>(), source => source is { Group: MixerGroup.Music, IsPlaying: true, IsMuted: false });
        // Dispose sees the game that is current at the end, so this one is checked before it is
        // replaced.
        Assert.Empty(_run.Errors);

        _run.Dispose();
        _run = new GameRun(_run.Files);
        _run.Until(() => _run.Scene == "Pier");
        _run.Run(2);
        _run.Click(_run.Find<Game.UI.GameSettingsButton>());
        Assert.True(_run.World.Time.IsHeld);
    }

    [Theory]
    [InlineData(19, "Flight")]
    [InlineData(20, "Pier")]
    public void Who_quits_in_the_air_flies_again_unless_the_chase_was_won(int kills, string nextStart)
    {
        _run.Get<GameProgressController>().SetCurrentScene(_run.Get<SceneLoader>().GetSceneByName("Flight"));
        Begin();
        _run.Finger.Release();
        Horde.Enemies.Where(enemy => !enemy.IsDeath).Take(kills).ToList().ForEach(Kill);
        _run.Run(1);

        _run.Dispose();
        _run = new GameRun(_run.Files);
        // Either scene ends the wait, so a wrong start fails in the comparison below.
        _run.Until(() => _run.Scene is "Flight" or "Pier");
        _run.Run(1);
        Assert.Equal((nextStart, 1), (_run.Scene, _run.World.Time.Scale));
    }

    [Theory]
    [InlineData(-20)]
    [InlineData(+2)]
    public void The_banner_stays_behind_in_the_yard(float secondsAfterItIsDue)
    {
        _run.Dispose();
        _run = GameRun.InBareYard();
        var due = _run.World.Time.Now + Vantrel.remoteConfig.ShowBannerDelay;
        _run.UntilLater(() => _run.World.Time.Now > due + secondsAfterItIsDue);
        Assert.Equal(secondsAfterItIsDue > 0, _run.Find<AdvertBanner>().IsRunning);

        _run.World.Scenes.Load("Flight");
        _run.Until(() => _run.Scene == "Flight");
        Begin();
        _run.Finger.Release();
        // This is later than both departures, 20 seconds before the banner is due and 2 after, so
        // its moment has passed in either case.
        _run.UntilLater(() => _run.World.Time.Now > due + 5);
        Assert.False(_run.Find<AdvertBanner>().IsRunning);
    }

    public void Dispose()
    {
        // The errors are copied first and asserted last, so that the game is ended even if the
        // assertion fails.
        var errors = _run.Errors.ToList();
        _run.Dispose();
        Assert.Empty(errors);
    }

    private static void Kill(EnemyController enemy) => enemy.Damage(new DamageData(1000, default, default, default));

    /// <summary>Ends the lesson, and leaves the pointer down.</summary>
    private void Begin()
    {
        _run.Until(() => Gun.IsRunning);
        _run.Finger.Press(Middle);
        _run.Run(0.4f);
    }

    private List<T> All<T>() where T : class
    {
        var found = new List<T>();
        _run.World.Objects.FindAll(found);
        return found;
    }
}
