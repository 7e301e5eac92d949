/*
 * Runs each kind of work through scripts of interruptions and checks that price, time and reward
 * each count once. The test orders the work, sets _end to the wall time at which it should finish,
 * and hands each word of the script to Happen. After each word AssertSecondsLeft compares the
 * saved countdown with _end, so a step that changes the remaining time must also move _end. At
 * last the countdown runs out, the reward is claimed, and a restart shows that the result was
 * saved.
 */
using Game;

namespace Tests.Base;

/// <summary>Whatever happens to paid work: the price is taken once, each second counts once, and the reward is given once.</summary>
public sealed class TimerCaseTests : IDisposable
{
    /// <summary>
    /// The length of one absence, in wall clock time.
    /// </summary>
    private static readonly TimeSpan While = TimeSpan.FromSeconds(9);

    private readonly StationVisit _visit = new();
    private TimedWork _work = null!;
    /// <summary>
    /// When the work should be finished by the wall clock. Steps that skip time or turn the clock
    /// back set it anew.
    /// </summary>
    private DateTimeOffset _end;

    /// <summary>What happens between the payment and the claim, step by step.</summary>
    public static MatrixTheoryData<string, string> Cases => new(TimedWork.Kinds,
    [
        "play pause play pause",
        "play quit play quit",
        "kill play kill",
        "play raid play quit",
        "pauseUnderWindow",
        "endUnderWindow",
        "dayAway pause quit",
        "dayMinimised kill",
        "play clockBack play",
        "skipFree",
        "skipAboveFree",
        "skipAllOfIt kill",
        "skipAllButSome kill",
        "skipRefused skipUnavailable",
        "skipWithPass",
        "skipForGems quit",
        "leave dayMinimised enterBriefly",
    ]);

    [Theory]
    [MemberData(nameof(Cases))]
    public void Work_is_paid_once_counted_once_and_rewarded_once(string kind, string steps)
    {
        _work = TimedWork.Of(kind, _visit);
        _work.Prepare();
        // The second press follows at the same place and must not pay again.
        _visit.Press(_work.OrderButton, times: 2);
        _visit.Run.Until(() => _work.SecondsLeft is not null);
        _end = _visit.Wall.GetUtcNow().AddSeconds(_work.Seconds);

        foreach (var step in steps.Split(' '))
        {
            Happen(step);
            AssertSecondsLeft();
        }

        // Stops one second short of the end, so that the countdown runs out in play: 40 seconds
        // left means 39 away. Work that is already finished gives 0.
        _visit.Minimise(TimeSpan.FromSeconds(Math.Max(0, (_work.SecondsLeft ?? 0) - 1)));
        _visit.Run.Until(() => _work.SecondsLeft is null);
        _work.Enter(thenSeconds: 1.2f);
        // Finished work gives nothing until it is claimed.
        Assert.Equal(0, _work.Rewards);
        _visit.Press(_work.ClaimButton, times: 2);
        _visit.Leave(thenSeconds: 0.2f);
        // Scripts that end in a kill also end the game here without a chance to save, so the claim
        // must have been saved at once.
        _visit.Restart(While, isKilled: steps.EndsWith("kill"));

        _work.Enter(thenSeconds: 1.2f);
        Assert.Equal((1, null, null), (_work.Rewards, _work.SecondsLeft, _work.ClaimButton));
        Assert.Equal(_work.WalletAfterwards, TimedWork.Resources.Select(_visit.Wallet));
    }

    public void Dispose() => _visit.Dispose();

    /// <summary>Timers count whole seconds, so the saved ones may be one off. The expectation follows them from step to step.</summary>
    private void AssertSecondsLeft()
    {
        var now = _visit.Wall.GetUtcNow();

        if (_end <= now)
        {
            Assert.Null(_work.SecondsLeft);
            return;
        }

        Assert.NotNull(_work.SecondsLeft);
        Assert.Equal((_end - now).TotalSeconds, _work.SecondsLeft.Value, tolerance: 1.6);
        // The expectation is tied to the saved value again, so rounding cannot add up: if 50 were
        // expected and 49 are saved, the next step counts from 49.
        _end = now.AddSeconds(_work.SecondsLeft.Value);
    }

    private void Happen(string step)
    {
        switch (step)
        {
            case "play": _visit.Run.Run(3); break;
            case "pause": _visit.Minimise(While); break;
            case "quit": _visit.Restart(While); break;
            case "kill": _visit.Restart(While, isKilled: true); break;
            case "dayAway": _visit.Restart(TimeSpan.FromDays(1)); break;
            case "dayMinimised": _visit.Minimise(TimeSpan.FromDays(1)); break;
            case "leave": _visit.Leave(); break;
            case "raid": Raid(); break;
            // Work without a free skip gets the advert instead, which here covers exactly what is
            // left.
            case "skipFree": Skip(freeUpTo: 0, advertShortBy: 0, isFree: _work.HasFreeSkip); break;
            case "skipAboveFree": Skip(freeUpTo: -1, advertShortBy: 0); break;
            // The advert is worth 900 seconds more than is left; the surplus must simply finish
            // the work.
            case "skipAllOfIt": Skip(freeUpTo: -30, advertShortBy: -900); break;
            case "skipAllButSome": Skip(freeUpTo: -30, advertShortBy: 25); break;
            case "skipRefused": Skip(freeUpTo: -30, advertShortBy: 0, answer: AdvertAnswer.Refused); break;
            case "skipUnavailable": Skip(freeUpTo: -30, advertShortBy: 0, answer: AdvertAnswer.Unavailable); break;
            case "skipForGems": SkipForGems(); break;

            case "skipWithPass":
                // With the pass the skip is free although the remainder is 30 seconds above the
                // free limit, and it covers everything, not all but 25 seconds.
                PurchasesSaveHandler.PurchaseRewardAdsSkip();
                Skip(freeUpTo: -30, advertShortBy: 25, isFree: true);
                break;

            // The timer gets no update between the return and the end of the game.
            case "pauseUnderWindow":
                _visit.World.Time.Hold(_visit.Character);
                _visit.Minimise(While);
                _visit.Restart(While);
                break;

            case "endUnderWindow":
                _visit.World.Time.Hold(_visit.Character);
                _visit.Run.Run(_work.Seconds + 1);
                // Time was held in this same world, so it has to be released before the script
                // goes on. The case above needs no release because its restart replaces the world.
                _visit.World.Time.Release(_visit.Character);
                break;

            // A clock that was set back counts as time away.
            case "clockBack":
                _visit.Restart(-While);
                // The old end belongs to the clock before it was set back, so it is taken from the
                // save again.
                _end = _visit.Wall.GetUtcNow().AddSeconds(_work.SecondsLeft!.Value);
                // The 3 is the single play step before this one in the script. What is gone beyond
                // it has to be about the nine seconds of the absence, from 7 to 13.
                Assert.InRange(_work.Seconds - 3 - _work.SecondsLeft.Value, While.TotalSeconds - 2, While.TotalSeconds + 4);
                break;

            // He leaves again while the panel still blends towards its claim button.
            case "enterBriefly":
                _visit.Run.Run(1);
                _work.Enter(thenSeconds: 0.1f);
                _visit.Leave(thenSeconds: 1.5f);
                Assert.Null(_work.ClaimButton);
                break;

            default: throw new ArgumentException(step);
        }
    }

    private void Raid()
    {
        // The array is filled before the first load, so its second entry is the scene he came from
        // and the loop brings him back there.
        foreach (var scene in (string[])["raid", _visit.Run.Scene])
        {
            _visit.World.Scenes.Load(scene);
            _visit.Run.Until(() => _visit.Run.Scene == scene);
            _visit.Run.Run(4);
        }
    }

    /// <summary>Moves the borders of the skip rule to the seconds that are left, and presses twice.</summary>
    /// <param name="freeUpTo">The limit of the free skip, counted from the seconds left.</param>
    /// <param name="advertShortBy">Seconds that remain after an advert.</param>
    private void Skip(int freeUpTo, int advertShortBy, bool isFree = false, AdvertAnswer answer = AdvertAnswer.Granted)
    {
        var left = AwaitFreshSecond();
        // A free skip ends the work now, a granted advert leaves advertShortBy seconds, and any
        // other answer changes nothing.
        _end = _visit.Wall.GetUtcNow().AddSeconds(isFree ? 0 : answer == AdvertAnswer.Granted ? advertShortBy : left);
        var adverts = 0;
        HobrineHandler.OnRewardAdsShowed += () => adverts++;
        LocalAdNetwork.Answer = answer;
        // With 60 seconds left, -30 and 25 give a free limit of 30 and a skip of 35 seconds, so
        // the button must read as limited and 25 seconds remain.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { MaxFreeSkipSeconds = left + freeUpTo, TimeSkip = TimeSpan.FromSeconds(left - advertShortBy) };
        _visit.Run.Step();

        Assert.NotNull(StationVisit.Shown(_work.SkipButton!, isFree ? "Free" : advertShortBy > 0 ? "Limited" : "Advert"));
        _visit.Press(_work.SkipButton, times: 2);
        // Game time stands still while an advert is up, so the checks wait until it runs again.
        _visit.Run.Until(() => _visit.World.Time.Scale > 0);
        _visit.Run.Step();

        // A refused advert was still shown and counts as 1. Two presses must not show two.
        Assert.Equal(isFree || answer == AdvertAnswer.Unavailable ? 0 : 1, adverts);
    }

    private void SkipForGems()
    {
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { MaxFreeSkipSeconds = 10, GemsShowAfterLevel = -1 };
        CharacterSaveHandler.AddGems(100, 0);
        // He enters again so that the panel opens with the new limits and the gems in place.
        _visit.Leave();
        _work.Enter();
        var left = AwaitFreshSecond();

        _visit.Press(_work.GemButton, times: 2);
        // The price follows from the seconds left when the button is pressed, and two presses must
        // take it once.
        Assert.Equal(100 - Game.UI.GemButton.PriceOf(left), CharacterSaveHandler.GemsCount);
        _end = _visit.Wall.GetUtcNow();
    }

    /// <summary>Lets the skip buttons come up, and returns the seconds left right after they have changed.</summary>
    private int AwaitFreshSecond()
    {
        _visit.Run.Run(1);
        var before = _work.SecondsLeft;
        // Returning just after a change leaves nearly a whole second in which the value read here
        // still holds for the caller's press.
        _visit.Run.Until(() => _work.SecondsLeft != before);
        return _work.SecondsLeft!.Value;
    }
}
