/*
 * Checks how a Container creates services, fills marked members and hands services to copied scene
 * objects. A test binds first, then calls Start, and only then asks, injects or copies. The small
 * classes at the end write their names into the shared _calls list when they are constructed or
 * injected, so its content shows the order of events. Some of them differ only in how they receive
 * their services: through a constructor, a method, a field or a property.
 */
using System.Numerics;
using Engine;

namespace Tests.Injection;

public sealed class ContainerTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _calls = [];
    private readonly Container _project;

    /// <summary>
    /// The world comes from a field initialiser, so it exists before the container is built on it.
    /// </summary>
    public ContainerTests() => _project = new Container(_world.World);

    [Fact]
    public void Eager_services_are_made_in_binding_order_and_lazy_ones_at_the_first_request()
    {
        _project.Bind<List<string>>().To(_calls);
        _project.Bind<Lazybones>().Lazy();
        _project.Bind<IStore>().To<Store>();
        _project.Bind<Clerk>();
        _project.Start();

        // Lazybones is bound before both but is missing here, because Start passes over lazy
        // services.
        Assert.Equal(["Store", "Clerk with Store"], _calls);
        Assert.IsType<Lazybones>(_project.Get<Lazybones>());
        Assert.Same(_project.Get<Lazybones>(), _project.Get<Lazybones>());
        Assert.Same(_project.Get<IStore>(), _project.Get<Clerk>().Store);
        // Its entry comes last, since it was made by the first Get and not by Start.
        Assert.Equal("Lazybones", _calls[^1]);
    }

    [Fact]
    public void Marked_members_are_filled_base_class_first_private_and_inherited_ones_too()
    {
        _project.Bind<List<string>>().To(_calls);
        _project.Bind<IStore>().To<Store>();
        _project.Start();
        var worker = new SceneObject(_world.World, "worker").Add<SkilledWorker>();

        _project.InjectTree(worker.Object);

        // Store comes from Start, the other two from InjectTree. Both classes have a method called
        // Construct with different parameters, and both are called, the base class first.
        Assert.Equal(["Store", "Worker", "SkilledWorker"], _calls);
        Assert.Same(_project.Get<IStore>(), worker.Store);
    }

    [Fact]
    public void A_bound_object_gets_its_own_services_before_it_serves_others()
    {
        var store = new LateStore();
        _project.Bind<List<string>>().To(_calls);
        _project.Bind<Clerk>();
        // WithInterfaces lets the object answer for IStore too, which is what Clerk asks for.
        _project.Bind<LateStore>().To(store).WithInterfaces();
        _project.Start();

        // Clerk is bound first, yet the finished store is injected before it, so that Clerk never
        // receives a store without its own services.
        Assert.Equal(["LateStore", "Clerk with LateStore"], _calls);
    }

    [Fact]
    public void A_child_container_offers_what_its_parent_does_and_may_bind_anew()
    {
        _project.Bind<IStore>().To(new LateStore());
        _project.Bind<List<string>>().To(_calls);
        _project.Start();
        var own = new LateStore();
        // Disposed when the method ends, and thus before its parent, which Dispose takes care of.
        using var scene = new Container(_world.World, _project);
        scene.Bind<IStore>().To(new LateStore());
        // Replaces the binding made one line above in the same container. The parent's binding
        // stays as it is.
        scene.Rebind<IStore>().To(own);
        // A binding to null counts as not there, so Has answers false.
        scene.Bind<Lazybones>().To(null);
        scene.Start();

        Assert.True(scene.Has<List<string>>());
        Assert.False(scene.Has<Lazybones>());
        Assert.Same(_calls, scene.Get<List<string>>());
        Assert.Same(own, scene.Get<IStore>());
        Assert.NotSame(own, _project.Get<IStore>());
        // A container offers itself, and a child must not hand out its parent instead.
        Assert.Same(scene, scene.Get<Container>());
    }

    [Fact]
    public void A_missing_binding_is_logged_with_asking_and_asked_class()
    {
        _project.Start();
        var worker = new SceneObject(_world.World, "worker").Add<SkilledWorker>();

        _project.InjectTree(worker.Object);

        Assert.Contains(_world.Logged, entry => entry.Text.StartsWith("worker/SkilledWorker asks for IStore"));
        // Worker declares its Clerk as nullable, which makes it optional: it stays null without a
        // word in the log. IStore is not nullable and is reported.
        Assert.DoesNotContain(_world.Logged, entry => entry.Text.Contains("asks for Clerk"));
    }

    [Fact]
    public void A_copy_is_injected_before_its_creation_hook_and_so_is_what_sleeps_below_it()
    {
        _project.Bind<List<string>>().To(_calls);
        _project.Bind<IStore>().To(new LateStore());
        _project.Start();
        // Drops the entry that the store made during Start, so that only the copying is recorded.
        _calls.Clear();
        var worker = new SceneObject(_world.World, "worker").Add<SkilledWorker>();
        var apprentice = new SceneObject(_world.World, "apprentice").Add<Worker>();
        apprentice.Object.SetActive(false);
        apprentice.Transform.SetParent(worker.Transform);

        _project.Copy(worker);

        // The copy and its sleeping child are both injected before the first creation hook runs.
        // There is just one "created" entry, because the inactive apprentice is not created yet.
        Assert.Equal(["Worker", "SkilledWorker", "Worker", "created with LateStore"], _calls);
    }

    [Fact]
    public void A_copy_that_looks_round_while_it_is_injected_still_stands_on_its_parent()
    {
        var ship = new SceneObject(_world.World, "ship").Transform;
        ship.Position = new Vector3(5, 0, 0);
        _project.Start();

        // Lookout reads its position during injection. The original stands at the origin, so under
        // the ship the copy belongs at (5, 0, 0), and the early reading must not leave another
        // value behind.
        var lookout = _project.Copy(new SceneObject(_world.World, "lookout").Add<Lookout>(), ship);

        Assert.Equal(ship.Position, lookout.Transform.Position);
    }

    [Fact]
    public void What_is_added_while_a_copy_is_injected_gets_its_services_too()
    {
        _project.Bind<List<string>>().To(_calls);
        _project.Bind<IStore>().To(new LateStore());
        _project.Start();

        var foreman = _project.Copy(new SceneObject(_world.World, "foreman").Add<Foreman>());

        // Foreman adds the Worker inside its own Construct, when injection of the copy is already
        // under way.
        Assert.NotNull(foreman.Get<Worker>()!.Store);
    }

    [Fact]
    public void An_object_with_a_scope_has_services_of_its_own()
    {
        var common = new LateStore();
        _project.Bind<List<string>>().To(_calls);
        _project.Bind<IStore>().To(common);
        _project.Start();
        var barrel = new SceneObject(_world.World, "barrel").Add<SkilledWorker>();
        // The scope makes the bindings of StoreKeeper count for this object alone, even for the
        // worker added before it.
        barrel.Object.Add<ServiceScope>();
        barrel.Object.Add<StoreKeeper>();

        var (one, other) = (_project.Copy(barrel), _project.Copy(barrel));

        // Three different stores: one for each copy and the common one, which neither copy
        // received.
        Assert.Equal(3, new[] { one.Store, other.Store, common }.Distinct().Count());
        Assert.Same(one.Get<StoreKeeper>()!.Own, one.Store);
    }

    [Fact]
    public void Signals_reach_those_who_listen_for_their_type()
    {
        var signals = new Signals();
        signals.Declare<string>();
        signals.Subscribe<string>(_calls.Add);
        signals.Fire("loaded");

        Assert.Equal(["loaded"], _calls);
        // No int signal was declared, so firing one throws instead of being ignored.
        Assert.Throws<InvalidOperationException>(() => signals.Fire(1));
    }

    public void Dispose()
    {
        _project.Dispose();
        _world.Dispose();
    }

    private interface IStore;

    private sealed class Store : IStore
    {
        /// <summary>
        /// Takes its service in the constructor, so the list must be available before a Store can
        /// exist.
        /// </summary>
        public Store(List<string> calls) => calls.Add("Store");
    }

    private sealed class LateStore : IStore
    {
        /// <summary>
        /// Injected after construction, which lets a test create the object itself and bind it
        /// ready-made.
        /// </summary>
        [Inject]
        public void Construct(List<string> calls) => calls.Add("LateStore");
    }

    private sealed class Lazybones
    {
        [Inject]
        public void Construct(List<string> calls) => calls.Add("Lazybones");
    }

    private sealed class Clerk
    {
        public IStore? Store { get; private set; }

        [Inject]
        public void Construct(IStore store, List<string> calls)
        {
            Store = store;
            calls.Add($"Clerk with {store.GetType().Name}");
        }
    }

    private sealed class StoreKeeper : Component, IInstaller
    {
        /// <summary>
        /// Created with the component, so each copy of a StoreKeeper brings a store of its own.
        /// </summary>
        public LateStore Own { get; } = new();

        public void InstallBindings(Container container) => container.Bind<IStore>().To(Own);
    }

    private class Worker : Component
    {
        /// <summary>
        /// Private and readonly, and still to be filled, also when the object is a SkilledWorker.
        /// </summary>
        [Inject]
        private readonly IStore _store = null!;

        [Inject]
        private readonly Clerk? _clerk;

        public IStore? Store => _store;

        public Clerk? Clerk => _clerk;

        [Inject]
        protected List<string>? Calls { get; set; }

        /// <summary>
        /// Uses Calls, so it leaves an entry only if properties are filled before marked methods
        /// are called.
        /// </summary>
        [Inject]
        public void Construct() => Calls?.Add("Worker");

        /// <summary>
        /// Names the store to prove that injection came first. With no store the text would end
        /// after "with".
        /// </summary>
        protected override void OnCreate() => Calls?.Add($"created with {Store?.GetType().Name}");
    }

    private sealed class Lookout : Component
    {
        [Inject]
        public void Construct() => _ = Transform.Position;
    }

    private sealed class Foreman : Component
    {
        [Inject]
        public void Construct() => Object.Add<Worker>();
    }

    private sealed class SkilledWorker : Worker
    {
        [Inject]
        public void Construct(List<string> calls) => calls.Add("SkilledWorker");
    }
}
