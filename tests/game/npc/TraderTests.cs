/*
 * Tries the trader in a bare yard: when his window opens and closes, and the order of his
 * animations. The constructor places his screen and then the trader himself in the yard, and each
 * test works on a run of its own, as xUnit creates a new instance of the class per test and
 * disposes it afterwards. The player is moved in and out of the trader's trigger to cause visits.
 */
using System.Numerics;
using Engine;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Core;
using Tests.Raids;

namespace Tests.People;

public sealed class TraderTests : IDisposable
{
    private static readonly Vector3 Away = new(0, 0, -4);

    private readonly GameRun _run = GameRun.InBareYard();
    private readonly SceneObject _trader;

    public TraderTests()
    {
        Place("screens/trader");
        _trader = Place("people/trader");
        _trader.Transform.Position = new Vector3(-40, 0, -40);
    }

    private bool IsWindowOpen => _run.Find<ExitTraiderButton>().IsRunning;

    [Fact]
    public void His_window_opens_with_four_offers_each_time_the_player_comes_unless_he_is_blocked()
    {
        var (shown, upgrades) = (GameRun.Hear<UIEvents.Traider.OnShowUI>(), GameRun.Hear<UpgradeToolEvents.OnUpgradeEnter>());
        _run.StandAt<TraiderTrigger>();
        Assert.True(IsWindowOpen);

        _run.Press<TraiderUIController>("Close");
        _run.Run(seconds: 1);
        Assert.False(IsWindowOpen);

        ComeAgain();
        Assert.True(IsWindowOpen);

        var model = _run.Find<StateSwitcherTraderView>().Model;
        // A blocked trader ignores a new visit. After the unblocking the next visit opens the
        // window again, and walking away closes it without the button.
        model.CallBlockInteractionsEvent();
        ComeAgain();
        Assert.False(IsWindowOpen);

        model.CallUnblockInteractionsEvent();
        ComeAgain();
        _run.StandAt<TraiderTrigger>(Away);
        Assert.False(IsWindowOpen);
        // Three showings with four trades each: the first visit, the one after closing and the one
        // after unblocking. The blocked visit adds none.
        Assert.Equal([4, 4, 4], shown.Select(e => e.trades.Count));

        // The lesson of the tool workshop would take the player's input away.
        Assert.Empty(upgrades);
    }

    [Fact]
    public void He_walks_round_his_cart_cries_his_wares_and_waits_also_when_his_steps_begin_anew()
    {
        var steps = _run.Find<CutBehaviourController>();
        var figure = steps.Get<Animator>()!;
        _run.Run(seconds: 1);
        // Begins the steps a second time while the first round is under way. A leftover of that
        // round would disturb the times below, which count from here: walking at 4 seconds,
        // talking at 5, idle at 11.
        steps.InitializeBehaviour();

        _run.Run(seconds: 4);
        Assert.Equal("Walk", figure.StateOf());

        _run.Run(seconds: 1);
        Assert.Equal("Talk", figure.StateOf());
        Assert.True(Vector3.Distance(_trader.Find("Post")!.Transform.Position, steps.Transform.Position) < 0.01f);
        Assert.True(steps.Transform.Forward.Z < -0.5f);

        _run.Run(seconds: 6);
        Assert.Equal("Idle", figure.StateOf());
        Assert.Empty(_run.Errors);
    }

    public void Dispose() => _run.Dispose();

    private SceneObject Place(string template) => _run.World.Objects.Current.Services.Copy(_run.World.Templates.Get(template));

    /// <summary>
    /// The player has to leave first, because standing in the trigger already wouldn't count as
    /// coming.
    /// </summary>
    private void ComeAgain()
    {
        _run.StandAt<TraiderTrigger>(Away);
        _run.StandAt<TraiderTrigger>();
    }
}
