/*
 * Moves the player of the first level through the exits of the yard and reads the checkpoint that
 * the save then holds. Two further tests start a second game on the same DataFolder, after the
 * first has written its save there and been disposed.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.Character;

/// <summary>Where the player of the first level wakes up after a defeat, and where he begins the next time.</summary>
public sealed class CheckpointTests
{
    private static readonly Vector3 BesideTheMotorbike = new(1.5f, 0, 0);

    [Theory]
    [InlineData("the north gate", 0, 11, 0, 24, 0, 18)]
    [InlineData("the fallen north fence", -16.5f, 12, -16.5f, 22, 0, 18)]
    [InlineData("the scrapyard's gap", 12, 3, 26, 3, 20, 3)]
    [InlineData("the fallen east fence", 14, -12, 24, -12, 20, 3)]
    [InlineData("the fallen west fence", -14, 14, -24, 14, -20, 3)]
    [InlineData("the south gate", 0, -9, 0, -20, 0, -16)]
    public void Who_is_out_wakes_up_at_the_way_he_took_and_who_is_home_again_beside_the_motorbike(
        string way, float fromX, float fromZ, float toX, float toZ, float wakesX, float wakesZ)
    {
        using var run = GameRun.InFirstLevel();
        var start = run.Get<CharacterController>().GetPosition();
        var (inside, outside) = (new Vector3(fromX, 0, fromZ), new Vector3(toX, 0, toZ));
        // Moving about inside must leave the first checkpoint alone.
        AssertWakesAt(start, start, inside);

        // The second round shows that an exit works more than once, in both directions.
        for (var trip = 0; trip < 2; trip++)
        {
            AssertWakesAt(new Vector3(wakesX, 0, wakesZ), inside, outside);
            AssertWakesAt(BesideTheMotorbike, outside, inside);
        }

        void AssertWakesAt(Vector3 place, Vector3 from, Vector3 to)
        {
            WalkThroughEverything(run, from, to);
            Assert.True(GeneralSaveHandler.GetCheckPoint() == place, $"By {way} to {to}, he wakes up at {GeneralSaveHandler.GetCheckPoint()}.");
        }
    }

    [Fact]
    public void Who_comes_with_a_checkpoint_from_before_there_was_one_in_the_yard_begins_at_home()
    {
        var files = new DataFolder();
        Vector3 home;

        using (var older = GameRun.InFirstLevel(files))
        {
            home = older.Get<CharacterController>().GetPosition();
            GeneralSaveHandler.SaveCheckPoint(new Vector3(31, 0, -16));
            // Makes the save look older than the yard's checkpoint. This has to happen before Save
            // writes it out, together with a checkpoint far from home that the next start must
            // discard.
            older.Saved.General.HasYardCheckPoint = false;
            older.Get<ISaveLoadSystem>().Save();
        }

        using var run = GameRun.InFirstLevel(files);
        Assert.Equal((home, home), (run.Get<CharacterController>().GetPosition(), GeneralSaveHandler.GetCheckPoint()));
    }

    [Fact]
    public void Nothing_opens_or_pushes_him_where_he_begins_at_home()
    {
        var files = new DataFolder();

        using (GameRun.InFirstLevel(files))
        {
            GeneralSaveHandler.SaveCheckPoint(BesideTheMotorbike);
            MotoSaveHandler.SaveProgress();
        }

        using var run = GameRun.InFirstLevel(files, task: 44);
        run.Run(1);
        // Compared exactly, so the slightest push within that second would show.
        Assert.Equal(BesideTheMotorbike, run.Get<CharacterController>().GetPosition());

        var around = new List<Collider>();
        run.World.Physics.OverlapSphere(BesideTheMotorbike + Vector3.UnitY, 0.4f, run.World.Layers.Mask("Zone"), around);
        Assert.Empty(around);
    }

    private static void WalkThroughEverything(GameRun run, Vector3 from, Vector3 to)
    {
        // Small steps, so that triggers on the way are not jumped over: the 14 metres through the
        // scrapyard's gap take 0.28 metres a frame. Adding up floats may leave the last step just
        // short of the goal.
        for (var done = 0f; done <= 1; done += 0.02f)
        {
            // Sets the position outright instead of steering him, so the path is the straight line
            // given.
            run.Get<CharacterController>().Transform.Position = Vector3.Lerp(from, to, done);
            run.Step();
        }
    }
}
