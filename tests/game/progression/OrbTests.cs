/*
 * Drops experience as orbs in a bare yard and checks how they split, fly to the player, expire and
 * go back to the pool. SpawnExperience only lays the orbs, and the amount counts when they arrive.
 * The constructor therefore listens to OnExperienceAdded, and the tests compare those credits with
 * the orbs still found in the world.
 */
using System.Numerics;
using Game;
using Game.Core;
using Game.Entity;
using Tests.Core;

namespace Tests.Progression;

public sealed class OrbTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();
    private readonly List<(int Value, double At)> _credited = [];

    public OrbTests() => Levels.OnExperienceAdded += value => _credited.Add((value, _run.World.Time.Now));

    private ICharacterLevelSystem Levels => _run.Get<ICharacterLevelSystem>();

    private CharacterController Character => _run.Get<CharacterController>();

    /// <summary>
    /// Five orbs share the amount evenly and one also takes the remainder: 23 gives 4 each and 3
    /// over, so 4, 4, 4, 4, 7. Below five there is one orb per point, and 0 gives none.
    /// </summary>
    [Theory]
    [InlineData(0, new int[0])]
    [InlineData(3, new[] { 1, 1, 1 })]
    [InlineData(9, new[] { 1, 1, 1, 1, 5 })]
    [InlineData(23, new[] { 4, 4, 4, 4, 7 })]
    public void An_amount_falls_as_five_orbs_at_most_which_follow_the_running_player_and_return_to_the_pool(int amount, int[] orbs)
    {
        Levels.SpawnExperience(amount, Character.GetPosition() + new Vector3(4, 0, 0));
        Assert.Equal(orbs, Orbs().Select(orb => orb.ExperienceValue).Order());
        Assert.Equal(0, Levels.CurrentExperience);

        for (var frame = 0; frame < 180; frame++, _run.Step())
            Character.CharacterInput(Vector3.UnitZ, 1);

        Assert.Equal(orbs, _credited.Select(orb => orb.Value).Order());
        Assert.Equal(amount, Levels.CurrentExperience);
        Assert.Empty(Orbs());
    }

    [Fact]
    public void Orbs_out_of_reach_wait_for_the_player_but_not_for_ever()
    {
        Levels.SpawnExperience(1, new Vector3(0, 0, 6));
        Levels.SpawnExperience(2, new Vector3(0, 0, 30));
        _run.Run(5);
        Assert.Empty(_credited);

        // This brings him to a distance of 5 from the first orb (3 across, 4 along) but leaves the
        // second far away, so only the first is credited before both are gone.
        Character.Transform.Position = new Vector3(-3, 0, 2);
        _run.Run(17);

        Assert.Equal(1, Levels.CurrentExperience);
        Assert.Empty(Orbs());
    }

    [Fact]
    public void Orbs_that_expire_in_the_queue_during_a_pause_bring_nothing_and_do_not_disturb_the_next_ones()
    {
        Levels.SpawnExperience(5, Character.GetPosition());
        _run.Step();
        _run.World.Time.Scale = 0;
        // Orbs age even while the time scale is 0, so all five expire here before their turn to
        // fly comes.
        _run.Run(21);
        _run.World.Time.Scale = 1;
        _run.Run(1.1f);
        Assert.Empty(_credited);
        Assert.Empty(Orbs());

        Levels.SpawnExperience(5, Character.GetPosition());
        _run.Run(0.25f);
        Assert.Equal(3, Orbs().Count(orb => orb.IsCatchable));
        _run.Run(2);
        Assert.Equal(5, _credited.Count);
    }

    [Fact]
    public void Nothing_falls_or_counts_while_the_system_is_off()
    {
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsLevelUpSystemAvailable = false };
        Levels.SpawnExperience(EnemyType.HugeZombie, Character.GetPosition());
        Levels.AddExperience(5);

        Assert.Empty(Orbs());
        Assert.Empty(_credited);
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private List<ExperienceEntity> Orbs()
    {
        var orbs = new List<ExperienceEntity>();
        _run.World.Objects.FindAll(orbs);
        return orbs;
    }
}
