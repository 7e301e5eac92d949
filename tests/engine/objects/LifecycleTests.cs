/*
 * Pins down when components receive their hooks as objects are placed, switched, moved and
 * destroyed. The tests build objects with Witness components, which write their hooks into the
 * shared list _calls and can run callbacks from within some of them, and then compare the list
 * with the expected order. Sleeping makes an object without placing it, while Place also wakes it,
 * so hooks run inside that call. Several tests clear the list after setting up, so that it holds
 * just what the tested step caused.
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

        _world.World.Objects.Place(parent);

        // The creations of the whole tree come before the first enable, so an OnEnable can rely on
        // its neighbours and children having been created.
        Assert.Equal(["a create", "b create", "c create", "a enable", "b enable", "c enable"], _calls);

        _calls.Clear();
        parent.SetActive(false);
        Assert.Equal(["a disable", "b disable", "c disable"], _calls);

        _calls.Clear();
        parent.SetActive(true);
        Assert.Equal(["a enable", "b enable", "c enable"], _calls);
    }

    [Fact]
    public void An_object_that_switches_itself_off_while_it_is_created_is_not_enabled()
    {
        var sleepy = new SceneObject(_world.World, "sleepy");
        // The callback runs during OnCreate, before the round of enables, which then has to pass
        // this object over.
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

        doomed.Destroy();
        Assert.True(witness.IsAlive());

        _world.Step();
        // The object still lives through a full frame before it goes. Physics calls are filtered
        // out, so their number in the frame does not matter.
        Assert.Equal(["a start", "a frame", "a after", "a disable", "a destroy"], _calls.Where(call => call != "a physics"));
        Assert.False(witness.IsAlive());
        Assert.False(doomed.IsAlive());
    }

    [Fact]
    public void A_throwing_hook_is_logged_and_the_next_one_runs()
    {
        var both = new SceneObject(_world.World, "both");
        both.Add(new Witness(_calls, "a") { Created = _ => throw new InvalidOperationException("broken"), Framed = _ => throw new InvalidOperationException("crooked") });
        both.Add(new Witness(_calls, "b"));

        _world.World.Objects.Place(both);
        // A single step, because the throw skips the line that clears Framed and a second step
        // would log crooked again.
        _world.Step();

        Assert.Contains("b create", _calls);
        Assert.Contains("b frame", _calls);
        Assert.All(_world.Logged, entry => Assert.Equal(LogLevel.Error, entry.Level));
        // The exception's message is the last word of the log entry. The second entry also shows
        // that a failed creation does not keep a component from getting its frames.
        Assert.Equal(["broken", "crooked"], _world.Logged.Select(entry => entry.Text.Split(' ')[^1]));
    }

    [Fact]
    public void A_broken_listener_keeps_no_other_from_the_log()
    {
        var heard = new List<string>();
        _world.World.Log.Written += (_, _, _) => throw new InvalidOperationException("deaf");
        _world.World.Log.Written += (_, text, _) => heard.Add(text);

        _world.World.Log.Message("Hello");

        // The first listener's failure becomes a log entry of its own, written while Hello is
        // still being handed round, so it arrives first. That listener throws on this entry too,
        // and the count of two shows that this is not reported again.
        Assert.Equal(2, heard.Count);
        Assert.Contains("deaf", heard[0]);
        Assert.Equal("Hello", heard[1]);
    }

    [Fact]
    public void What_a_hook_switches_on_is_ready_for_the_next_statement()
    {
        var hidden = Sleeping("hidden");
        hidden.SetActive(false);
        _world.World.Objects.Place(hidden);
        Assert.Empty(_calls);

        Place("opener", created: _ =>
        {
            hidden.SetActive(true);
            _calls.Add("next statement");
        });

        // SetActive inside a hook wakes hidden completely before it returns, although opener
        // itself is still waiting to be enabled.
        Assert.Equal(["opener create", "hidden create", "hidden enable", "next statement", "opener enable"], _calls);
    }

    [Fact]
    public void An_object_that_never_woke_sees_no_hooks_at_all()
    {
        var parent = Place("parent");
        var child = Sleeping("child");
        // Switched off before it joins the running parent, the child is not even created, so its
        // death is silent too.
        child.SetActive(false);
        child.Transform.SetParent(parent.Transform);
        _calls.Clear();

        parent.SetActive(false);
        // The second call changes nothing and must not add another disable.
        parent.SetActive(false);
        parent.SetActive(true);
        parent.DestroyNow();

        Assert.Equal(["parent disable", "parent enable", "parent disable", "parent destroy"], _calls);
        Assert.False(child.IsAlive());
    }

    [Fact]
    public void A_disabled_component_is_created_and_waits_for_its_own_switch()
    {
        var witness = new Witness(_calls, "a") { Enabled = false };
        var owner = new SceneObject(_world.World, "owner");
        owner.Add(witness);
        _world.World.Objects.Place(owner);
        _world.Step();
        // A whole frame has passed, yet without an enable there is no start and no frame hook.
        Assert.Equal(["a create"], _calls);

        witness.Enabled = true;
        witness.Enabled = false;
        witness.Enabled = true;
        Assert.Equal(["a create", "a enable", "a disable", "a enable"], _calls);
    }

    [Fact]
    public void Priorities_move_components_forward_and_those_who_come_late_start_in_the_same_frame()
    {
        var first = new SceneObject(_world.World, "first");
        first.Add(new Witness(_calls, "a") { Framed = _ => Place("late") });
        first.Add(new Hasty(_calls));
        _world.World.Objects.Place(first);
        // Hasty was added second, but its priority of -1 puts it first in both rounds.
        Assert.Equal(["hasty create", "a create", "hasty enable", "a enable"], _calls);

        _calls.Clear();
        _world.Step();
        // The late object is placed during the round of frame hooks: it misses the physics and
        // frame rounds but starts in time for the after-frame round.
        Assert.Equal(["a start", "a physics", "a frame", "late create", "late enable", "late start", "a after", "late after"], _calls);
    }

    [Fact]
    public void Last_hooks_can_not_wake_what_is_dying()
    {
        var doomed = Sleeping("doomed");
        doomed.Add(new Witness(_calls, "a")
        {
            Disabled = witness =>
            {
                // Neither switching off and on nor adding a component may wake anything here: no
                // further hook shows up in the list.
                witness.Object.SetActive(false);
                witness.Object.SetActive(true);
                witness.Object.Add(new Witness(_calls, "too late"));
            },
        });
        _world.World.Objects.Place(doomed);
        _calls.Clear();

        doomed.DestroyNow();

        Assert.Equal(["doomed disable", "a disable", "doomed destroy", "a destroy"], _calls);
        Assert.All(doomed.Components, component => Assert.False(component.IsAlive()));
    }

    [Fact]
    public void A_last_hook_saves_nothing_from_its_dying_parent()
    {
        var child = Sleeping("child");
        var parent = Sleeping("parent");
        // Moving the child out while its parent is being destroyed comes too late; it has already
        // been disabled with the tree and dies with it.
        parent.Add(new Witness(_calls, "a") { Destroyed = _ => child.Transform.SetParent(null) });
        child.Transform.SetParent(parent.Transform);
        _world.World.Objects.Place(parent);
        _calls.Clear();

        parent.DestroyNow();

        Assert.Equal(["parent disable", "a disable", "child disable", "parent destroy", "a destroy", "child destroy"], _calls);
        Assert.False(child.IsAlive());
    }

    [Fact]
    public void A_moved_object_shares_the_sleep_and_the_scene_of_its_parent()
    {
        var moved = Place("moved");
        var asleep = Place("asleep");
        asleep.SetActive(false);
        _calls.Clear();

        moved.Transform.SetParent(asleep.Transform);
        Assert.Equal(["moved disable"], _calls);
        // Below a parent the object is no longer a root; back at the top it joins the end of the
        // list.
        Assert.Equal([asleep], _world.World.Objects.Current.Roots);

        moved.Transform.SetParent(null);
        Assert.Equal(["moved disable", "moved enable"], _calls);
        Assert.Equal([asleep, moved], _world.World.Objects.Current.Roots);
    }

    [Fact]
    public void A_delayed_destruction_counts_game_time()
    {
        var doomed = Place("doomed");
        doomed.Destroy(afterSeconds: 1);

        // With the scale at 0 the two seconds do not count; afterwards 0.9 seconds are short of
        // the delay and 1.1 are past it.
        _world.World.Time.Scale = 0;
        _world.Run(seconds: 2);
        Assert.True(doomed.IsAlive());

        _world.World.Time.Scale = 1;
        _world.Run(seconds: 0.9f);
        Assert.True(doomed.IsAlive());
        _world.Run(seconds: 0.2f);
        Assert.False(doomed.IsAlive());
    }

    [Fact]
    public void Steady_frames_of_thousands_of_components_make_no_garbage()
    {
        for (var i = 0; i < 3000; i++)
            _world.Spawn<Worker>();

        Assert.Equal(0, Garbage.Of(() => _world.Run(seconds: 1)));
    }

    public void Dispose() => _world.Dispose();

    private SceneObject Sleeping(string name)
    {
        var made = new SceneObject(_world.World, name);
        made.Add(new Witness(_calls, name));
        return made;
    }

    private SceneObject Place(string name, Action<Witness>? created = null)
    {
        var placed = new SceneObject(_world.World, name);
        // The callback is set before the object is placed because OnCreate runs inside that call.
        placed.Add(new Witness(_calls, name) { Created = created });
        _world.World.Objects.Place(placed);
        return placed;
    }

    /// <summary>
    /// Counts in place of writing text, since the strings a Witness builds would themselves be
    /// garbage.
    /// </summary>
    public sealed class Worker : Component
    {
        public int Steps { get; private set; }

        protected override void OnPhysicsStep() => Steps++;

        protected override void OnFrame() => Steps++;

        protected override void OnAfterFrame() => Steps++;
    }

    [Priority(-1)]
    private sealed class Hasty(List<string> calls) : Component
    {
        protected override void OnCreate() => calls.Add("hasty create");

        protected override void OnEnable() => calls.Add("hasty enable");
    }

    private sealed class Witness(List<string> calls, string name) : Component
    {
        public Action<Witness>? Created { get; init; }

        public Action<Witness>? Framed { get; set; }

        public Action<Witness>? Disabled { get; init; }

        public Action<Witness>? Destroyed { get; init; }

        protected override void OnCreate()
        {
            // The name is written before the callback runs, so whatever the callback causes stands
            // after it in the list.
            calls.Add($"{name} create");
            Created?.Invoke(this);
        }

        protected override void OnEnable() => calls.Add($"{name} enable");

        protected override void OnStart() => calls.Add($"{name} start");

        protected override void OnPhysicsStep() => calls.Add($"{name} physics");

        protected override void OnFrame()
        {
            calls.Add($"{name} frame");
            Framed?.Invoke(this);
            Framed = null;
        }

        protected override void OnAfterFrame() => calls.Add($"{name} after");

        protected override void OnDisable()
        {
            calls.Add($"{name} disable");
            Disabled?.Invoke(this);
        }

        protected override void OnDestroy()
        {
            calls.Add($"{name} destroy");
            Destroyed?.Invoke(this);
        }
    }
}
