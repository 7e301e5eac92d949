/*
 * Plays one timeline that moves a truck, cuts between two cameras and blows a horn. The scene text
 * starts it on enabling, and the constructor already takes the first step, so each test begins
 * with a running timeline and a horn that has sounded. The tests therefore play it anew or clear
 * the horn's list before they compare. The horn records its cues in order and can run an action
 * from inside one.
 */
using System.Numerics;
using Engine;
using Tests.Content;

namespace Tests.Animation;

public sealed class TimelineTests : IDisposable
{
    /// <summary>
    /// The moments are spread so that each can be checked by itself: the truck moves from 0.5 to
    /// 1.5, the cut comes at 1, and cues lie at the start, at 2 and at the very end.
    /// </summary>
    private const string Departure = """
        [
          {
            "name": "Departure",
            "Timeline": {
              "playsOnEnable": true,
              "length": 3,
              "moves": [
                {
                  "who": "Truck",
                  "keys": [
                    { "at": 0.5, "position": [0, 0, 0], "ease": "Linear" },
                    { "at": 1.5, "position": [0, 0, 10], "turn": [0, 90, 0], "ease": "Linear" },
                  ],
                },
              ],
              "shots": [{ "at": 0, "camera": "Wide" }, { "at": 1, "camera": "Close" }],
              "cues": [
                { "at": 0, "actions": [{ "on": "Horn", "do": "Blow", "with": "start" }] },
                { "at": 2, "actions": [{ "on": "Horn", "do": "Blow", "with": "middle" }] },
                { "at": 3, "actions": [{ "on": "Horn", "do": "Blow", "with": "end" }] },
              ],
            },
            "children": [
              { "name": "Wide", "active": false, "VirtualCamera": {} },
              { "name": "Close", "active": false, "VirtualCamera": {} },
            ],
          },
          { "name": "Truck" },
          { "name": "Horn", "Horn": {} },
        ]
        """;

    private readonly ContentFolder _content = new ContentFolder().With("scenes.json", """{ "scenes": ["Yard"] }""").With("scenes/Yard.json", Departure);
    private readonly TestWorld _world;

    public TimelineTests()
    {
        _world = _content.Open();
        _world.World.Scenes.Start();
        _world.Step();
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 10f)]
    public void It_moves_cuts_and_calls_at_set_times_and_stays_at_its_end(float frame)
    {
        var timeline = Find("Departure").Get<Timeline>()!;
        var horn = Find("Horn").Get<Horn>()!;
        timeline.Play();
        // Only the last entry counts, as the playing on enable has blown the horn before. Play
        // makes the cue at 0 come at once, without a step.
        Assert.Equal(["start"], horn.Heard.TakeLast(1));
        Assert.True(Find("Departure/Wide").IsActive);

        for (var time = 0f; time < 0.999f; time += frame)
            _world.Step(frame);

        // At 1 second the truck is halfway between its keys, at 5 of 10. The tolerance of 1 equals
        // one frame of 0.1, in which it moves that far.
        Assert.Equal(5, Find("Truck").Transform.Position.Z, 1f);
        Run(0.1f, frame);
        Assert.Equal((false, true), (Find("Departure/Wide").IsActive, Find("Departure/Close").IsActive));

        horn.Heard.Clear();
        // This goes well past the length of 3, so the cue at the end has its chance and the time
        // has to stop there.
        Run(2.5f, frame);
        Assert.Equal(["middle", "end"], horn.Heard);
        Assert.Equal((3, 3, false), (timeline.Time, timeline.Duration, timeline.IsPlaying));
        Assert.Equal(new Vector3(0, 0, 10), Find("Truck").Transform.Position);
        Assert.Equal(90, Find("Truck").Transform.LocalAngles.Y);
    }

    [Fact]
    public void It_begins_anew_when_its_object_is_switched_on_again()
    {
        // Runs past the end first, so a timeline that merely went on would stay at 3.
        _world.Run(3.1f);
        var stage = Find("Departure");
        var horn = Find("Horn").Get<Horn>()!;
        horn.Heard.Clear();

        stage.SetActive(false);
        stage.SetActive(true);
        _world.Run(1);

        Assert.Equal(1, stage.Get<Timeline>()!.Time, 0.01);
        // One second after the restart the cue at 2 hasn't come yet.
        Assert.Equal(["start"], horn.Heard);
    }

    [Fact]
    public void A_cue_that_stops_it_is_the_last_one_even_in_a_long_frame()
    {
        var timeline = Find("Departure").Get<Timeline>()!;
        var horn = Find("Horn").Get<Horn>()!;
        (timeline.Cues[1].At, timeline.Cues[2].At) = (0.02f, 0.05f);
        // The cues "middle" and "end" now lie at 0.02 and 0.05, both inside the single frame of
        // 0.1 below.
        timeline.Play();
        horn.Heard.Clear();
        // Set only after Play, since Play blows "start" at once and would otherwise stop the
        // timeline there.
        horn.Blown = timeline.Stop;

        _world.Step(0.1f);

        Assert.Equal(["middle"], horn.Heard);
    }

    public void Dispose()
    {
        _world.Dispose();
        _content.Dispose();
    }

    /// <summary>
    /// Steps with the frame length of the test case and can overshoot by up to one frame.
    /// </summary>
    private void Run(float seconds, float frame)
    {
        for (var time = 0f; time < seconds; time += frame)
            _world.Step(frame);
    }

    /// <summary>
    /// The first name has to belong to exactly one root, or Single throws; the rest of the path is
    /// looked up below it.
    /// </summary>
    private SceneObject Find(string path)
    {
        var names = path.Split('/', 2);
        var root = _world.World.Objects.Current.Roots.Single(root => root.Name == names[0]);
        return names.Length == 1 ? root : root.Find(names[1])!;
    }

    public sealed class Horn : Component
    {
        public List<string> Heard { get; } = [];

        public Action? Blown { get; set; }

        public void Blow(string how)
        {
            // Recorded before the action runs, so a cue that stops the timeline is still in the
            // list.
            Heard.Add(how);
            Blown?.Invoke();
        }
    }
}
