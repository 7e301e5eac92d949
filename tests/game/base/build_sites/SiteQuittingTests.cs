/*
 * Ends the game at many moments of a turret's life and checks that money, progress and time come
 * through. The main test plays one site from the first payment to a claimed upgrade, ending the
 * game after every entry of Moments and going on from what was restored. The other tests cover the
 * timer while the game is away and records that point to a missing kind or level. All of them act
 * through Builder, whose Run is replaced by Restart and Kill, so game objects have to be looked up
 * again afterwards.
 */
using Engine;
using Game;
using Game.Entity;
using Game.UI;
using SaveLoadSystem;

namespace Tests.Base;

/// <summary>Whenever the game ends, nothing that was paid is lost and nothing is granted twice.</summary>
public sealed class SiteQuittingTests
{
    /// <summary>Of wood and of iron, before site 2 is paid.</summary>
    private const int Savings = 500;

    /// <summary>
    /// The order matters: an entry starts from the state its predecessor left behind, after the
    /// game was ended and the character put back on the mark. The name is there to show in a failed
    /// assertion which moment broke.
    /// </summary>
    private static readonly (string Moment, Action<Builder> Reach)[] Moments =
    [
        ("first units in the air", player => player.StepOn()),
        ("half paid", player => player.Run.Until(() => player.Owns("wood") <= Savings - (player.Site.Data.Resources[0].Capacity / 2))),
        ("last units in the air", player => player.Run.Until(() => player.Owns("wood") == Savings - player.Site.Data.Resources[0].Capacity)),
        ("choosing", player => player.Run.Until(() => player.IsChoosing)),
        ("just chosen", player =>
        {
            // The cards can't be tapped at once when the choice opens.
            player.Run.Run(seconds: 0.5f);
            player.Select(1);
            player.Tap<GetApplyButton>();
        }),
        ("building", player => player.Run.Run(seconds: 2)),
        ("built", player => player.Wait()),
        ("turning solid", player => player.Tap<ClaimButton>()),
        ("standing", player => player.Run.Until(() => player.Turret is not null)),
        ("upgrade ordered", player => player.OrderUpgrade()),
        ("upgraded", player => player.Wait()),
        ("turning solid again", player => player.Tap<ClaimButton>()),
    ];

    [Theory]
    [InlineData("quit")]
    [InlineData("kill")]
    [InlineData("minimise and kill")]
    [InlineData("reload the scene")]
    public void A_turret_costs_and_brings_the_same_however_often_the_game_ends(string ending)
    {
        using var player = new Builder(site: 2);
        player.Give("wood", Savings);
        player.Give("iron", Savings);
        // Index 1 is the card that the "just chosen" moment selects, so the two have to change
        // together.
        var (kind, step) = (player.Site.Data.TurretDatas[1], player.Site.Data.Upgrades[0]);
        var (buildPrice, upgradePrice) = (player.Site.Data.Resources.Sum(part => part.Capacity), step.Resources.Sum(part => part.Capacity));

        foreach (var (moment, reach) in Moments)
        {
            reach(player);
            End(player, ending);

            // What has left the wallet has reached the record.
            var owed = player.Record!.LeftedResources.Sum(left => left.Count);
            // The upgrade counts as paid from the moment it is ordered, which relies on the later
            // phases having higher enum values. With a build price of 30 and 12 still owed, the
            // wallet must hold 1000 - 18 = 982, less the upgrade's price once it is ordered.
            var upgrade = player.Record is { UpgradeIndex: > 0 } or { ProgressType: >= TurretProgressType.Upgrade } ? upgradePrice : 0;
            Assert.Equal((moment, (2 * Savings) - (buildPrice - owed) - upgrade, 1), (moment, player.Owns("wood") + player.Owns("iron"), player.Run.World.Time.Scale));

            player.StepOn();

            // While something is owed, no extra time may pass, or the paying could run beyond the
            // moment that the next entry wants to catch.
            if (!player.IsChoosing && owed == 0)
                player.Run.Run(seconds: 1);
        }

        Assert.Equal((kind.Power + step.Power, "2"), (CharacterSaveHandler.GetPower, player.TextOf<TurretLevelVisualizer>()));
        Assert.IsType<LaserTurretController>(player.Turret);
        Assert.False(player.Sees<BuildingProgressController>() || player.Site.Object.Find("Lift/Clutter")!.IsActive);
        Assert.True(player.Site.Object.Find("Solid")!.Get<Collider>()!.Enabled);
    }

    [Fact]
    public void The_timer_runs_on_while_the_game_is_closed_or_minimised()
    {
        using var player = new Builder(site: 4);
        player.Pay();
        player.Choose();

        var seconds = (int)player.Site.Data.Duration.TotalSeconds;

        player.Restart(away: TimeSpan.FromSeconds(60));
        // The spare 1 to 4 seconds are game time that Choose and the restart run themselves. A
        // timer of 300 seconds has to show 236 to 239 after the minute away.
        Assert.InRange(player.Record!.LeftDuration, seconds - 64, seconds - 61);

        player.Minimise(TimeSpan.FromSeconds(30));
        Assert.InRange(player.Record.LeftDuration, seconds - 94, seconds - 91);

        player.Restart(away: TimeSpan.FromDays(2));
        Assert.Equal((TurretProgressType.Claim, "CLAIM"), (player.Phase, player.TextOf<BuildingProgressController>()));
    }

    [Theory]
    [InlineData(TurretProgressType.Complete)]
    [InlineData(TurretProgressType.Upgrade)]
    [InlineData(TurretProgressType.UpgradeClaim)]
    public void A_turret_whose_kind_or_level_is_no_longer_in_the_game_still_stands(TurretProgressType phase)
    {
        using var player = new Builder(site: 1);
        player.Build();
        (player.Record!.ProgressType, player.Record.TurretIndex, player.Record.UpgradeIndex) = (phase, 9, 9);

        // Index 9 stands for a kind and a level that the site doesn't have. Whichever phase was
        // saved, loading has to settle on Complete with a turret standing.
        player.Restart();
        Assert.Equal((TurretProgressType.Complete, true), (player.Phase, player.Turret is not null));
    }

    private static void End(Builder player, string ending)
    {
        switch (ending)
        {
            case "quit":
                player.Restart();
                break;
            case "kill":
                player.Kill();
                break;
            case "minimise and kill":
                // The pause is not lifted before the kill, so the copied files hold what was saved
                // up to and including the pause.
                player.Run.World.NotifyPause(true);
                player.Kill();
                break;
            default:
                // Kept from before the load, because the wait has to watch the old site go. Until
                // then a lookup by ID could find the old one or two at once.
                var site = player.Site;
                player.Run.World.Scenes.Load(player.Run.Scene);
                player.Run.Until(() => site.Object.IsDestroyed);
                player.Run.Run(seconds: 1);
                break;
        }
    }
}
