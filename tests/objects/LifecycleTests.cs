/*
 * Pins down when the engine calls the hooks of a component: on placing, switching, destroying and
 * on an exception. Each test puts Witness components on scene objects, and each Witness writes its
 * name and the hook into the shared _calls list. The tests compare that list with the expected
 * order, clearing it in between to look at one phase alone.
 */
using Engine;

namespace Tests.Objects;

public sealed class LifecycleTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void Activation_runs_all_creations_then_all_enables_inside_the_call()
    {
        var parent = new SceneObject(_world.World, "parent");
        parent.Add(new Witness(_calls, "a"));
        parent.Add(new Witness(_calls, "b"));
        var child = new SceneObject(_world.World, "child");
        child.Transform.SetParent(parent.Transform);
        child.Add(new Witness(_calls, "c"));

        // No step is run in this test, so Place and SetActive must call the hooks before they
        // return. The child's creation comes before the parent's first enable, so an enable hook
        // can rely on the whole tree being created.
        _world.World.Objects.Place(parent);

        Assert.Equal(["a create", "b create", "c create", "a enable", "b enable", "c enable"], _calls);

        _calls.Clear();
        parent.SetActive(false);
        Assert.Equal(["a disable", "b disable", "c disable"], _calls);

        _calls.Clear();
        // Switching on again repeats the enables but not the creations.
        parent.SetActive(true);
        Assert.Equal(["a enable", "b enable", "c enable"], _calls);
    }

    [Fact]
    public void An_object_that_switches_itself_off_while_it_is_created_is_not_enabled()
    {
        var sleepy = new SceneObject(_world.World, "sleepy");
        // The switch-off happens inside the create hook. Neither an enable nor a disable may
        // follow, since the component was never enabled.
        sleepy.Add(new Witness(_calls, "a") { Created = witness => witness.Object.SetActive(false) });

        _world.World.Objects.Place(sleepy);

        Assert.Equal(["a create"], _calls);
    }

    [Fact]
    public void Destruction_waits_for_the_end_of_the_frame()
    {
        var witness = new Witness(_calls, "a");
        var doomed = new SceneObject(_world.World, "doomed");
        doomed.Add(witness);
        _world.World.Objects.Place(doomed);
        _calls.Clear();

        // Destroy only marks the object. It still gets its start and its full frame, and is
        // disabled and destroyed after that.
        doomed.Destroy();
        Assert.True(witness.IsAlive());

        _world.Step();
        // Physics calls are filtered out, so the test does not depend on how many physics steps
        // fall into the frame.
        Assert.Equal(["a start", "a frame", "a after", "a disable", "a destroy"], _calls.Where(call => call != "a physics"));
        Assert.False(witness.IsAlive());
        Assert.False(doomed.IsAlive());
    }

    [Fact]
    public void A_throwing_hook_is_logged_and_the_next_one_runs()
    {
        var both = new SceneObject(_world.World, "both");
        // The exception must not leave Place, nor keep the second component from being created. It
        // shows up as an error in the log with its message.
        both.Add(new Witness(_calls, "a") { Created = _ => throw new InvalidOperationException("broken") });
        both.Add(new Witness(_calls, "b"));

        _world.World.Objects.Place(both);

        Assert.Contains("b create", _calls);
        Assert.Contains(_world.Logged, entry => entry.Level == LogLevel.Error && entry.Text.Contains("broken"));
    }

    public void Dispose() => _world.Dispose();

    private sealed class Witness(List<string> calls, string name) : Component
    {
        public Action<Witness>? Created { get; init; }

        protected override void OnCreate()
        {
            // The call is noted before Created runs, so a hook that throws or switches the object
            // off has still left its entry.
            calls.Add($"{name} create");
            Created?.Invoke(this);
        }

        protected override void OnEnable() => calls.Add($"{name} enable");

        protected override void OnStart() => calls.Add($"{name} start");

        protected override void OnPhysicsStep() => calls.Add($"{name} physics");

        protected override void OnFrame() => calls.Add($"{name} frame");

        protected override void OnAfterFrame() => calls.Add($"{name} after");

        protected override void OnDisable() => calls.Add($"{name} disable");

        protected override void OnDestroy() => calls.Add($"{name} destroy");
    }
}
