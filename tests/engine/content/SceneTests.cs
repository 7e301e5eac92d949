/*
 * Checks how scenes are started, swapped, added, unloaded and refused, and in which order
 * components hear of it. Start opens a world on a small content folder, listens to the scene
 * events and runs one frame. Keeper binds the Diary that sits beside it in the project scene,
 * Visitor gets it injected and writes a line from its hooks, and tests compare those lines. Load
 * and Unload only ask for a change, which a later Step carries out, so results are checked after
 * stepping.
 */
using System.Text;
using Engine;

namespace Tests.Content;

public sealed class SceneTests : IDisposable
{
    /// <summary>
    /// A names Late as its friend although Late stands further down, so the reference can be
    /// resolved only once both exist. Off starts inactive to show which hooks such an object
    /// misses.
    /// </summary>
    private readonly ContentFolder _content = new ContentFolder()
        .With("scenes.json", """{ "project": "Project", "scenes": ["Boot", "Yard"] }""")
        .With("scenes/Project.json", """[{ "name": "Root", "Diary": { }, "Keeper": { } }]""")
        .With("scenes/Boot.json", """[{ "name": "Boot", "Visitor": { } }]""")
        .With("scenes/Yard.json", """
            [
              { "name": "A", "Visitor": { "friend": "Late" }, "children": [{ "name": "Off", "active": false, "Visitor": { } }] },
              { "name": "Late", "Host": { }, "Visitor": { } },
            ]
            """);

    [Fact]
    public void A_change_waits_for_the_end_of_the_frame_and_keeps_the_order_of_hooks()
    {
        using var world = Start();
        var diary = world.World.Services.Get<Diary>();
        Assert.Equal(["Boot injected", "Boot create", "Boot enable", "Boot loaded"], diary.Take());

        world.World.Scenes.Load("Yard");
        Assert.Empty(diary.Take());
        world.Step();

        // Start hooks run a frame after enable, so Boot still gets its start before the swap at
        // the end of that same frame. Host's line precedes the injections, because bindings must
        // exist before anything asks for them. Off is injected but gets no create or enable while
        // inactive.
        Assert.Equal(
        [
            "Boot start", "Boot disable", "Boot destroy", "Boot unloaded",
            "Yard binds", "A injected", "Off injected", "Late injected",
            "A create", "Late create", "A enable", "Late enable", "Yard loaded",
        ], diary.Take());

        Assert.Equal("Late", world.World.Objects.Find<Visitor>()!.Friend!.Object.Name);
        Assert.NotNull(world.World.Objects.Find<Keeper>());
        world.Step();
        Assert.Equal(["A start", "Late start"], diary.Take());
    }

    [Fact]
    public void A_slow_load_waits_at_its_gate()
    {
        using var world = Start();
        var diary = world.World.Services.Get<Diary>();
        diary.Take();

        var load = world.World.Scenes.LoadSlowly("Yard", mayFinish: false);
        world.Run(seconds: 1);
        // Progress stops at 0.9 while the gate is shut. Boot's start hook still runs, so the old
        // scene lives on during the load.
        Assert.Equal((false, 0.9f), (load.IsDone, load.Progress));
        Assert.Equal(["Boot start"], diary.Take());

        load.MayFinish = true;
        world.Step();
        Assert.Equal((true, 1), (load.IsDone, load.Progress));
        Assert.Equal("Yard", load.Scene!.Name);
        Assert.Contains("Yard loaded", diary.Take());
    }

    [Fact]
    public void An_added_scene_can_be_unloaded_alone()
    {
        using var world = Start();
        world.World.Scenes.Load("Yard", isAdditive: true);
        world.Step();
        Assert.Equal(["", "Boot", "Yard"], world.World.Objects.Scenes.Select(scene => scene.Name));

        world.World.Scenes.Unload("Yard");
        world.Step();
        Assert.Equal(["", "Boot"], world.World.Objects.Scenes.Select(scene => scene.Name));
    }

    [Fact]
    public void A_pooled_copy_belongs_to_the_scene_that_uses_it()
    {
        using var world = Start();
        var pools = world.World.Pools;
        var template = new SceneObject(world.World, "spark");
        // The copy is first used under the Keeper, which outlives scene changes, then given back
        // and taken again without that parent. It must now go with Boot, so the latest Take
        // decides the owner.
        pools.GiveBack(pools.Take(template, world.World.Objects.Find<Keeper>()!.Transform));
        var spark = pools.Take(template);

        world.World.Scenes.Load("Yard");
        world.Step();

        Assert.False(spark.IsAlive());
    }

    [Fact]
    public void A_developer_starts_elsewhere_but_passes_project_and_first_scene()
    {
        _content.With("scenes/Test.json", """[{ "name": "Test", "Visitor": { } }]""");
        using var world = Start("Test");
        Assert.Throws<ContentException>(() => world.World.Scenes.Start("Tset"));

        // The step after this ends in Test although Yard was asked for: the first stop given to
        // Start wins over this Load.
        world.World.Scenes.Load("Yard");
        world.Step();

        Assert.Equal("Test", world.World.Objects.Current.Name);
    }

    [Fact]
    public void A_second_installer_may_throw_its_own_object_out()
    {
        // Root's Keeper has already bound a Diary, so Twin's Keeper finds one and destroys its own
        // object while bindings are still being made. That is before injection, hence no line from
        // Twin's Visitor, not even destroy.
        _content.With("scenes/Yard.json", """[{ "name": "Twin", "Keeper": { }, "Visitor": { } }, { "name": "A", "Visitor": { } }]""");
        using var world = Start();
        var diary = world.World.Services.Get<Diary>();
        diary.Take();

        world.World.Scenes.Load("Yard");
        world.Step();

        Assert.DoesNotContain(diary.Lines, line => line.StartsWith("Twin"));
        Assert.Contains("A enable", diary.Lines);
        Assert.Empty(world.Logged);
    }

    /// <summary>
    /// The first four texts are plain ASCII and so the same bytes in Latin-1 and UTF-8. In the
    /// last, é becomes the single byte E9, which in UTF-8 announces two more bytes, but a quotation
    /// mark follows.
    /// </summary>
    [Theory]
    [InlineData("", "scenes/Yard.json:1: ")]
    [InlineData("{ }", "scenes/Yard.json:1: a scene is a list of objects")]
    [InlineData("[3]", "scenes/Yard.json:1: expected an object such as")]
    [InlineData("[{ \"\": 3 }]", "scenes/Yard.json:1: objects have no such value")]
    [InlineData("[{ \"name\": \"café\" }]", "scenes/Yard.json is damaged")]
    public void A_damaged_scene_is_found_at_the_start(string text, string problem)
    {
        // In this encoding an é is no UTF-8.
        File.WriteAllText(Path.Combine(_content.Path, "scenes/Yard.json"), text, Encoding.Latin1);
        using var world = _content.Open();

        Assert.StartsWith(problem, Assert.Throws<ContentException>(world.World.Content.Check).Message);
    }

    [Fact]
    public void What_hooks_ask_for_during_a_change_waits_for_the_next_one()
    {
        // Guest asks for Yard from its create hook, in the middle of the change that brings Inn,
        // so Inn stays current for one step. Its destroy hook later asks to unload an Inn that is
        // already going, which must leave nothing in the log.
        _content.With("scenes/Inn.json", """[{ "name": "Guest", "Traveller": { "next": "Yard" } }]""");
        using var world = Start();

        world.World.Scenes.Load("Inn");
        world.Step();
        Assert.Equal("Inn", world.World.Objects.Current.Name);

        world.Step();
        Assert.Equal("Yard", world.World.Objects.Current.Name);

        world.World.Scenes.Load("Inn", isAdditive: true);
        world.Step();
        world.World.Scenes.Unload("Inn");
        world.Step();
        Assert.Equal("Yard", world.World.Objects.Current.Name);
        Assert.Empty(world.Logged);
    }

    [Fact]
    public void All_scenes_share_an_asset_until_it_is_released()
    {
        _content.With("texts/sign.txt", "Keep out");
        using var world = Start();
        var assets = world.World.Assets;
        var sign = assets.Get<TextAsset>("sign");

        // The file changes under a loaded asset. Get keeps returning the same object, even after a
        // scene change, and reads the new text only after Release.
        _content.With("texts/sign.txt", "Welcome");
        world.World.Scenes.Load("Yard");
        world.Step();
        Assert.Same(sign, assets.Get<TextAsset>("sign"));

        assets.Release(sign);
        Assert.Equal("Welcome", assets.Get<TextAsset>("sign").Text);
    }

    [Fact]
    public void A_scene_with_mistakes_is_refused_and_the_old_one_stays()
    {
        _content.With("scenes/Yard.json", """[{ "name": "A", "Visitor": { "friend": "Nobody" } }]""");
        using var world = Start();

        world.World.Scenes.Load("Yard");

        Assert.StartsWith("scenes/Yard.json:1", Assert.Throws<ContentException>(() => world.Step()).Message);

        world.World.Scenes.LoadSlowly("Yard");
        Assert.StartsWith("scenes/Yard.json:1", Assert.Throws<ContentException>(() => world.Run(seconds: 1)).Message);

        // Another second without an exception shows that the refused load is not tried again.
        world.Run(seconds: 1);
        Assert.Equal("Boot", world.World.Objects.Current.Name);
    }

    public void Dispose() => _content.Dispose();

    /// <summary>
    /// The handlers must be attached before Scenes.Start, or the line for Boot would be missed.
    /// They look up the Diary when called, because it is bound only during the start.
    /// </summary>
    private TestWorld Start(string? firstStop = null)
    {
        var world = _content.Open();
        world.World.Scenes.Loaded += scene => world.World.Services.Get<Diary>().Lines.Add($"{scene.Name} loaded");
        world.World.Scenes.Unloaded += scene => world.World.Services.Get<Diary>().Lines.Add($"{scene.Name} unloaded");
        world.World.Scenes.Start(firstStop);
        world.Step();
        return world;
    }

    public sealed class Diary : Component
    {
        public List<string> Lines { get; } = [];

        /// <summary>
        /// Copies the lines before clearing them, so the returned array stays as it is while later
        /// hooks write on.
        /// </summary>
        public string[] Take()
        {
            var lines = Lines.ToArray();
            Lines.Clear();
            return lines;
        }
    }

    public sealed class Keeper : Component, IInstaller
    {
        public void InstallBindings(Container container)
        {
            // Must be asked before binding: a later installer such as Twin has no Diary beside it
            // to bind.
            if (container.Has<Diary>())
                Object.DestroyNow();
            else
                container.Bind<Diary>().To(Get<Diary>());
        }
    }

    public sealed class Host : Component, IInstaller
    {
        public void InstallBindings(Container container) => World.Services.Get<Diary>().Lines.Add("Yard binds");
    }

    public sealed class Traveller : Component
    {
        [Authored]
        public string Next { get; private set; } = "";

        protected override void OnCreate() => World.Scenes.Load(Next);

        protected override void OnDestroy() => World.Scenes.Unload(Object.Scene!.Name);
    }

    public sealed class Visitor : Component
    {
        /// <summary>
        /// Null until Construct runs, so Write depends on injection coming before create.
        /// </summary>
        private Diary _diary = null!;

        [Authored]
        public Visitor? Friend { get; private set; }

        [Inject]
        public void Construct(Diary diary)
        {
            _diary = diary;
            Write("injected");
        }

        protected override void OnCreate() => Write("create");

        protected override void OnEnable() => Write("enable");

        protected override void OnStart() => Write("start");

        protected override void OnDisable() => Write("disable");

        protected override void OnDestroy() => Write("destroy");

        private void Write(string what) => _diary.Lines.Add($"{Object.Name} {what}");
    }
}
