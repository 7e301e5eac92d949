/*
 * Checks rules that the panels of all stations share: where they may lie on the screen, when their
 * buttons show, and what a running panel allocates. Each theory takes a kind of work, gets its
 * TimedWork from the visit, and brings it to the offer with Prepare or to the countdown with
 * Started. Layout is checked by AssertClearEverywhere, which moves the survivor around at several
 * screen widths and calls AssertClear at each stop. A TimedWork stays usable after a restart
 * because it looks its objects up anew, but scene objects taken from it do not.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.UI;
using Tests.UiKit;

namespace Tests.Base;

/// <summary>What holds for the panels of every station.</summary>
public sealed class StationPanelTests : IDisposable
{
    /// <summary>Late enough for the HUD to have all its buttons.</summary>
    private readonly StationVisit _visit = new(task: 31);

    public static TheoryData<string> Kinds => [.. TimedWork.Kinds];

    public static TheoryData<string> Stations => [.. TimedWork.Stations];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Panels_stay_on_the_screen_and_clear_of_the_survivor_and_the_HUD(string kind)
    {
        var work = TimedWork.Of(kind, _visit);
        // With a limit of 0 seconds no running work is short enough for the free skip, so the
        // panel is measured with its paid choices, the gem button among them.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { MaxFreeSkipSeconds = 0 };
        CharacterSaveHandler.SetCharacterPower(100);
        work.Prepare();
        AssertClearEverywhere(work);

        _visit.Press(work.OrderButton);
        _visit.Run.Run(1);
        Assert.NotNull(work.GemButton);
        AssertClearEverywhere(work);

        _visit.Minimise(TimeSpan.FromHours(1));
        AssertClearEverywhere(work);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_running_panel_leaves_no_garbage_while_its_text_stays(string kind)
    {
        var work = Started(kind);
        // Five seconds let the panel settle. The measured stretch then lies about 5.2 to 5.4
        // seconds after the order, between two changes of the countdown text, which would
        // allocate.
        _visit.Run.Run(5);
        Assert.Equal(0, Garbage.Of(() => _visit.Run.Run(0.2f)));
        // Proves that the panel was really up during the measurement, as an absent one would
        // allocate nothing either.
        Assert.NotNull(work.SkipButton);
    }

    [Theory]
    [MemberData(nameof(Stations))]
    public void Skip_buttons_come_and_go_with_the_survivor_while_the_bar_and_the_station_work_on(string kind)
    {
        var work = Started(kind);
        _visit.Restart(TimeSpan.FromSeconds(work.Seconds / 2));
        // The bar shows the share that is done: with a quarter of the seconds left it stands at
        // 0.75.
        Assert.Equal(1 - ((float)work.SecondsLeft!.Value / work.Seconds), work.Shown("Fill")!.Get<Image>()!.Fill, 0.03f);
        Assert.Null(work.SkipButton);

        work.Enter();
        var station = work.Zone.Object.GetInParents<TriggerWorkshopView>()!.Object;
        Assert.NotNull(work.SkipButton);
        Assert.Equal(Converter.TimeToTextFormat(TimeSpan.FromSeconds(work.SecondsLeft.Value)), work.Shown("Left")!.Get<Label>()!.Text);
        _visit.Run.Until(() => station.GetInChildren<StationBeat>()!.Get<AudioSource>()!.IsPlaying);

        _visit.Leave();
        Assert.Equal((null, "Work"), (work.SkipButton, station.GetInChildren<Animator>()!.StateOf()));

        _visit.Restart(TimeSpan.FromHours(1));
        _visit.Run.Run(1);
        // The restart built a new scene, so the station has to be fetched again.
        station = work.Zone.Object.GetInParents<TriggerWorkshopView>()!.Object;
        Assert.Equal(("Idle", false), (station.GetInChildren<Animator>()!.StateOf(), station.Find("At work")!.IsActive));
    }

    [Theory]
    [MemberData(nameof(Stations))]
    public void An_order_that_the_wallet_no_longer_covers_is_refused(string kind)
    {
        var work = TimedWork.Of(kind, _visit);
        work.Prepare();
        // The wallet is emptied after the offer came up, so the button can still be pressed and
        // the refusal has to come from the order itself.
        _visit.SetWallet();
        _visit.Press(work.OrderButton);
        _visit.Run.Run(0.3f);
        Assert.Null(work.SecondsLeft);
    }

    [Theory]
    [MemberData(nameof(Stations))]
    public void A_blocked_station_offers_nothing_and_keeps_finished_work_until_it_is_entered_again(string kind)
    {
        var work = TimedWork.Of(kind, _visit);
        var model = work.Zone.Object.GetInParents<TriggerWorkshopView>()!.Model;
        model.CallBlockInteractionsEvent();
        work.Enter();
        Assert.Null(work.OrderButton);

        model.CallUnblockInteractionsEvent();
        // He has to step out first, because Started walks him in again and the offer opens on
        // entering.
        _visit.Leave();
        Started(kind);
        model.CallBlockInteractionsEvent();
        _visit.Minimise(TimeSpan.FromHours(1));
        _visit.Run.Run(1);
        Assert.Null(work.ClaimButton);

        // Lifting the block is followed by leaving and entering, which is what brings the claim
        // button back.
        model.CallUnblockInteractionsEvent();
        _visit.Leave();
        work.Enter();
        Assert.NotNull(work.ClaimButton);
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void The_offer_closes_when_the_survivor_dies_in_the_zone_and_wakes_elsewhere(string kind)
    {
        var work = TimedWork.Of(kind, _visit);
        work.Prepare();
        _visit.Character.ApplyDamage(1000, isCharacter: false);
        // Waking more than 5 units away shows that he has been moved out of the zone. The 3
        // seconds after that give the panel time to close.
        _visit.Run.Until(() => Vector3.Distance(_visit.Character.GetPosition(), work.Zone.Transform.Position) > 5);
        _visit.Run.Run(3);
        Assert.Null(work.OrderButton);
    }

    public void Dispose() => _visit.Dispose();

    private TimedWork Started(string kind)
    {
        var work = TimedWork.Of(kind, _visit);
        work.Prepare();
        _visit.Press(work.OrderButton);
        _visit.Run.Run(0.2f);
        return work;
    }

    private void AssertClearEverywhere(TimedWork work)
    {
        // His body reaches into the zone from a little outside.
        var reach = (work.Zone.Size.X / 2) + 0.25f;

        // At a height of 720 these are 4:3, 21:9 and 16:9. The size stays at the last one for
        // whatever the test does next.
        foreach (var width in (int[])[960, 1680, 1280])
        {
            _visit.World.Screen.Resize(width, 720);

            // The centre comes last, so the turn below starts from the middle of the zone.
            foreach (var corner in (Vector3[])[new(-1, 0, -1), new(1, 0, -1), new(1, 0, 0.7f), new(-1, 0, 0.7f), Vector3.Zero])
            {
                _visit.GoTo(work.Zone.Transform.Position + (corner * reach), thenSeconds: 0.9f);
                AssertClear(work);
            }

            // The camera looks ahead of him, and so shows least of the station when he turns his back on it.
            _visit.Run.Finger.Press(new Vector2(300, 300));
            // The press needs a frame of its own before the finger moves, to be read as the start
            // of a drag. The drag lasts a tenth of a second, enough to turn him without walking
            // him far.
            _visit.Run.Step();
            _visit.Run.Finger.MoveTo(300, 240);
            _visit.Run.Run(0.1f);
            _visit.Run.Finger.Release();
            _visit.Run.Run(1.5f);
            AssertClear(work);
        }
    }

    private void AssertClear(TimedWork work)
    {
        var (feet, cameras) = (_visit.Character.GetPosition(), _visit.World.Cameras);
        // Projects two opposite corners of a box around his body, 1.2 wide and 1.8 high, to get
        // the screen area he covers.
        var (low, high) = (cameras.ToScreen(feet + new Vector3(-0.6f, 0, -0.6f)), cameras.ToScreen(feet + new Vector3(0.6f, 1.8f, 0.3f)));
        var others = Boxes.Of(_visit.Run.Find<InGameUIController>().Object);
        others.AddRange(Boxes.Of(_visit.Run.Find<GemsCounter>().Object));
        others.Add(("the survivor", new UiArea(new Vector2(low.X, low.Y), new Vector2(high.X - low.X, high.Y - low.Y))));
        var screen = _visit.World.Screen.SafeArea;
        var parts = Boxes.Of(work.Panels);
        Assert.NotEmpty(parts);

        foreach (var (name, area) in parts)
        {
            // The part shared with the safe area equals the panel's own area just when the panel
            // lies wholly inside it.
            Assert.True(screen.Common(area) == area, $"{name} leaves a screen of {screen.Size}.");
            // Find returns a default tuple when nothing overlaps, so a null name means the area is
            // clear.
            var covered = others.Find(other => Boxes.Meet(area, other.Area));
            Assert.True(covered.Name is null, $"{name} meets {covered.Name} on a screen of {screen.Size}.");
        }
    }
}
