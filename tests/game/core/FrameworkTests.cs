/*
 * Checks in which order controllers, views and states get their callbacks, in a bare TestWorld.
 * Lamp and Door derive from the two forms of BaseController, and their views and states write each
 * callback as a string into a list that the tests compare as a whole. MakeLamp returns a lamp that
 * is not yet placed in the world, so each test decides itself when it becomes active for the first
 * time.
 */
using Engine;
using Game.Core;

namespace Tests.Core;

public sealed class FrameworkTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Views_are_bound_once_and_subscribed_at_every_enable()
    {
        var lamp = MakeLamp();
        var view = lamp.Object.Get<LampView>()!;

        // Placing the lamp gives the first "bind" and "subscribe". Switching it off and on again
        // adds "unsubscribe" and "subscribe", but no second "bind".
        _world.World.Objects.Place(lamp.Object);
        lamp.Deactivate();
        lamp.Activate();

        Assert.Equal(["bind", "subscribe", "unsubscribe", "subscribe"], view.Calls);
    }

    [Fact]
    public void A_controller_can_be_bound_before_its_object_is_first_active()
    {
        var lamp = MakeLamp();
        var view = lamp.Object.Get<LampView>()!;

        // Binds while the lamp is not yet placed. The single "bind" in the expected list shows
        // that placing it afterwards does not bind again.
        lamp.ForceInit();
        _world.World.Objects.Place(lamp.Object);
        lamp.Deactivate();

        Assert.Equal(["bind", "subscribe", "unsubscribe"], view.Calls);
    }

    [Fact]
    public void A_state_that_input_switches_away_from_gets_no_logic_step()
    {
        var calls = new List<string>();
        var door = _world.Spawn<Door>();
        // Handed over before Init, which enters Await: set later, "enter Await" would be missing
        // from this list.
        door.Calls = calls;
        door.Init();

        _world.Step();
        // Within one step Await handles input and switches to Drag, so Await gets no "logic" while
        // Drag gets its own at once. Physics calls are left out, so that their number and place do
        // not matter here.
        Assert.Equal(["enter Await", "input Await", "exit Await", "enter Drag", "logic Drag"], calls.Where(call => !call.StartsWith("physics")));

        calls.Clear();
        door.Object.DestroyNow();
        Assert.Equal(["exit Drag"], calls);
    }

    public void Dispose() => _world.Dispose();

    private Lamp MakeLamp()
    {
        var lamp = new SceneObject(_world.World, "lamp").Add<Lamp>();
        lamp.Views.Add(lamp.Object.Add<LampView>());
        return lamp;
    }

    private sealed class LampModel : BaseModel;

    private sealed class Lamp : BaseController<LampModel, LampView>
    {
        public List<LampView> Views => _views;
    }

    private sealed class LampView : Initiable<LampModel>
    {
        public List<string> Calls { get; } = [];

        public override void OnInitializing() => Calls.Add("bind");

        public override void OnSubscribeEvents() => Calls.Add("subscribe");

        public override void OnUnsubscribeEvents() => Calls.Add("unsubscribe");
    }

    private sealed class DoorState(Door door, PlayerType key) : BaseState
    {
        public override void Enter() => door.Calls.Add($"enter {key}");

        public override void Exit() => door.Calls.Add($"exit {key}");

        public override void LogicUpdate() => door.Calls.Add($"logic {key}");

        public override void PhysicsUpdate() => door.Calls.Add($"physics {key}");

        public override void HandleInput()
        {
            // Drag leaves here without a record, which is why no "input Drag" turns up in the
            // expected calls.
            if (key != PlayerType.Await)
                return;

            door.Calls.Add($"input {key}");
            door.SetState(PlayerType.Drag);
        }
    }

    private sealed class DoorBundle(DoorState state, PlayerType type) : StatesBundle<DoorState, PlayerType>(state, type);

    private sealed class Door : BaseController<DoorState, DoorBundle, PlayerType>
    {
        public List<string> Calls { get; set; } = [];

        public override void Init()
        {
            stateMachine = new StateMachine();
            // Each key is given twice, to the state for its log lines and to the bundle for its
            // type, and the two must agree. Machine and bundles have to exist before SetState
            // enters the first state.
            bundles = [new(new(this, PlayerType.Await), PlayerType.Await), new(new(this, PlayerType.Drag), PlayerType.Drag)];
            SetState(PlayerType.Await);
        }
    }
}
