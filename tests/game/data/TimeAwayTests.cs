/*
 * Checks that a countdown at home loses one second for each second that passes, through play,
 * pauses, raids, restarts and crashes. _time adds up the seconds that really passed, _left is the
 * countdown, and at the end the two have to make up Whole. Happen carries out the words of a row.
 * At home Play counts down second by second, and after an absence CatchUp takes off TimeDifference
 * in one go. _data outlives the worlds, so each start loads what was stored before.
 */
using Engine;
using Game;
using Game.Core;
using SaveLoadSystem;
using Tests.Content;

namespace Tests.Data;

/// <summary>Follows one countdown at home through all that a player does, as the game's timers do it.</summary>
public sealed class TimeAwayTests : IDisposable
{
    /// <summary>
    /// Far more than the 20,000 or so seconds that the longest rows let pass, so the countdown
    /// doesn't reach zero.
    /// </summary>
    private const int Whole = 1_000_000;

    private readonly ContentFolder _content = new ContentFolder()
        .With("scenes.json", """{ "scenes": ["Boot", "Home", "Raid"] }""")
        .With("scenes/Boot.json", "[]")
        .With("scenes/Home.json", "[]")
        .With("scenes/Raid.json", "[]");

    private readonly DataFolder _data = new();
    private TestWorld _running = null!;
    private TimeSpan _time;
    private int _left;

    /// <summary>Whatever happens, the countdown loses each second exactly once.</summary>
    [Theory]
    [InlineData("play")]
    [InlineData("minimise restore play")]
    [InlineData("minimise restore minimise restore")]
    [InlineData("play quit start")]
    [InlineData("play minimise quit start")]
    [InlineData("play crash start play crash start")]
    [InlineData("minimise crash start")]
    [InlineData("play raid play home play")]
    [InlineData("play quit start raid home")]
    [InlineData("raid minimise restore play home")]
    [InlineData("raid minimise restore play quit startRaid play quit startRaid home minimise restore")]
    [InlineData("play raid crash startRaid home play quit start")]
    [InlineData("play clockBack play raid home minimise restore")]
    [InlineData("clockForward play crash start")]
    public void Each_second_counts_once(string events)
    {
        Start("Home");
        CraftSaveHandler.Add(new(1, CraftProgressType.Upgrade, Whole, 1));
        // Set after Start, which has already written to _left through the out argument in Enter.
        _left = Whole;
        Play();

        foreach (var happening in events.Split(' '))
            Happen(happening);

        // For "play quit start", 5 seconds up front, 5 of play and 10,000 away make 10,010, and
        // _left ends at 989,990.
        Assert.Equal(_time.TotalSeconds, Whole - _left);
    }

    [Fact]
    public void Nobody_was_away_before_the_first_time()
    {
        Start("Home");
        Assert.Equal(TimeSpan.Zero, GeneralSaveHandler.TimeDifference);
    }

    [Fact]
    public void A_clock_that_was_set_back_counts_as_time_away_but_not_forever()
    {
        Start("Home");
        GeneralSaveHandler.SaveCurrentTime();
        _running.Wall.Pass(TimeSpan.FromHours(-2));
        Assert.Equal(TimeSpan.FromHours(2), GeneralSaveHandler.TimeDifference);

        _running.Step();
        GeneralSaveHandler.SaveCurrentTime();
        _running.Wall.Pass(TimeSpan.FromDays(365 * 500));
        // 500 years are 15,768,000,000 seconds, more than an int can hold, and CatchUp casts the
        // difference to int; hence the limit.
        Assert.Equal(int.MaxValue, GeneralSaveHandler.TimeDifference.TotalSeconds);
    }

    public void Dispose()
    {
        GameStatics.Reset();
        _running.Dispose();
        _content.Dispose();
    }

    private void Happen(string happening)
    {
        switch (happening)
        {
            case "play": Play(); break;
            case "start": Start("Home"); break;
            case "startRaid": Start("Raid"); break;
            case "home": Enter("Home"); break;
            case "raid": Enter("Raid"); break;
            // Moves the clock but not _time, since no second has really passed.
            case "clockBack": _running.Wall.Pass(TimeSpan.FromHours(-1)); break;
            case "clockForward": _running.Wall.Pass(TimeSpan.FromHours(1)); break;

            case "minimise":
                GeneralSaveHandler.SaveCurrentTime();
                Pass(100);
                break;

            case "restore":
                CatchUp();
                break;

            case "quit":
                GeneralSaveHandler.SaveCurrentTime();
                // The clock of the disposed world is still needed, by Pass here and by the next
                // Start.
                _running.Dispose();
                Pass(10_000);
                break;

            case "crash":
                // Saves no time, unlike quit, so the count has to come out right from what was
                // stored earlier.
                GameStatics.Reset();
                Pass(10_000);
                break;

            default: throw new ArgumentException(happening);
        }
    }

    private void Start(string place)
    {
        var wall = _running?.Wall.GetUtcNow();
        _running = new TestWorld(new WorldOptions { Seed = 1, ContentFolder = _content.Path, Data = _data });
        // A new world begins at its own start time, so its clock is moved on to where the last one
        // stood, or the time away would be lost. The first start has no earlier clock and moves by
        // zero.
        _running.Wall.Pass((wall - _running.Wall.Start) ?? TimeSpan.Zero);

        var store = new SaveLoadSystemBinaryFIle(_running.World);
        store.Initialize();
        SaveHandlers.Initialize(store);

        Enter("Boot");
        Enter(place);
    }

    private void Enter(string place)
    {
        _running.World.Scenes.Load(place);
        _running.Step(0);
        LevelSMController.IsRaid = place == "Raid";

        // Reads the countdown back from the store, so that what was saved is tested and not what
        // the test remembers.
        if (place == "Home" && CraftSaveHandler.TryGetLeftDuration(1, out _left))
            CatchUp();
    }

    private void Play()
    {
        for (var second = 0; second < 5; second++)
        {
            _running.Step(1);
            _time += TimeSpan.FromSeconds(1);

            if (!LevelSMController.IsRaid)
                CraftSaveHandler.SetCraftTargetDuration(1, --_left);
        }
    }

    private void CatchUp()
    {
        if (!LevelSMController.IsRaid)
            CraftSaveHandler.SetCraftTargetDuration(1, _left -= (int)GeneralSaveHandler.TimeDifference.TotalSeconds);
    }

    private void Pass(int seconds)
    {
        _running.Wall.Pass(TimeSpan.FromSeconds(seconds));
        _time += TimeSpan.FromSeconds(seconds);
    }
}
