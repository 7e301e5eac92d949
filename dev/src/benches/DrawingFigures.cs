/*
 * Measures how fast a fixed scene is drawn in a window, and how long the whole game takes to start
 * and quit. The window figures all go through Play, which builds a new world, fills it with props,
 * walkers, labels and a camera, and lets GameWindow measure it for four seconds; each figure then
 * picks one value of the result. Start shares nothing with them: it runs the game as a process of
 * its own.
 */
using System.Diagnostics;

namespace Dev.Benches;

/// <summary>The yard in a real window, 1280 × 720: 200 things that stand about, a crowd that walks, shadows and texts.</summary>
public static class DrawingFigures
{
    private static readonly string[] Props =
    [
        "tree", "crate", "barrel", "fences/fence", "bush", "log_pile", "crate_stack", "stump", "lime_tree", "tyres",
    ];

    private static readonly string[] Zombies = ["zombie", "zombie_2", "zombie_3", "quick_zombie"];

    [Figure("window-60-zombies", "frames/s")]
    public static double Crowd() => Play(60).FramesPerSecond;

    [Figure("window-60-zombies-garbage", "bytes/frame")]
    public static double CrowdGarbage() => Play(60).Garbage;

    [Figure("window-150-zombies", "frames/s")]
    public static double Horde() => Play(150).FramesPerSecond;

    /// <summary>Processor time of all cores together; unlike frames per second it hardly depends on what else runs.</summary>
    [Figure("window-60-zombies-work", "ms/frame")]
    public static double Work() => Play(60).Work;

    [Figure("window-150-zombies-work", "ms/frame")]
    public static double HordeWork() => Play(150).Work;

    /// <summary>From the start of the program until it has shown a frame and closed.</summary>
    [Figure("game-start", "ms")]
    public static double Start()
    {
        var folder = Directory.CreateTempSubdirectory();

        try
        {
            // The script makes the game quit by itself almost at once. Without the quit command,
            // WaitForExit below would go on waiting.
            var script = Path.Combine(folder.FullName, "script.txt");
            var program = Path.Combine(AppContext.BaseDirectory, "Game.dll");
            File.WriteAllText(script, "wait 0.01\nquit\n");

            // Started before the process, so that the figure includes loading the runtime and
            // closing the game.
            var clock = Stopwatch.StartNew();
            using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", folder.FullName, "--script", script])
            {
                RedirectStandardOutput = true,
            })!;
            game.WaitForExit();
            // A failed start ends in an exception, since its short time would otherwise pass for a
            // good figure.
            return game.ExitCode == 0 ? clock.Elapsed.TotalMilliseconds : throw new InvalidOperationException("The game did not start.");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private static FrameFigures Play(int zombies)
    {
        using var world = new World(new WorldOptions { Seed = 1 });
        // A fixed seed puts the props in the same places in every run, which keeps the figures
        // comparable.
        var random = new Random(1);

        for (var i = 0; i < 200; i++)
            Put(world, Props[i % Props.Length], new Vector3(Along(random, -22, 22), 0, Along(random, -10, 20)), random.Next(360));

        for (var i = 0; i < zombies; i++)
        {
            // Rows of 15, from x = -11 to 11.4. The integer division i / 15 gives the row: 60
            // zombies fill four rows, from z = -4 to 0.2, and 150 fill ten, up to z = 8.6.
            var zombie = Put(world, Zombies[i % Zombies.Length], new Vector3((i % 15 * 1.6f) - 11, 0, (i / 15 * 1.4f) - 4), 180);
            var animator = zombie.Add(new Animator { Controller = world.Assets.Get<AnimatorController>("zombie") });
            animator.Set("Motion", true);
            zombie.Add<Walker>();
        }

        WriteTexts(world);
        var camera = Put(world, null, CameraPose.Standard.Position, 0);
        camera.Transform.LocalRotation = CameraPose.Standard.Rotation;
        camera.Add<VirtualCamera>();
        return GameWindow.Measure(world, seconds: 4);
    }

    /// <summary>
    /// Position and turn are set before the object is placed, so it enters the world where it
    /// belongs. Without a model it gets an empty name and no renderer, as the camera does.
    /// </summary>
    private static SceneObject Put(World world, string? model, Vector3 position, float turn)
    {
        var placed = new SceneObject(world, model ?? "");

        if (model is not null)
            placed.Add(new ModelRenderer { Model = world.Assets.Get<Model>(model) });

        placed.Transform.LocalPosition = position;
        placed.Transform.LocalAngles = new Vector3(0, turn, 0);
        world.Objects.Place(placed);
        return placed;
    }

    private static void WriteTexts(World world)
    {
        var canvas = new SceneObject(world, "Canvas", new UiRect());
        canvas.Add<Canvas>();

        for (var i = 0; i < 12; i++)
        {
            var rect = new UiRect();
            new SceneObject(world, "Counter", rect).Add(new Label { Text = $"Wood {i * 37}" });
            rect.SetParent(canvas.Transform);
            // Three columns 160 apart and four rows 40 apart: label 4 is in column 1 and row 1, at
            // (180, -60).
            rect.Place(new Vector2(0, 1), new Vector2(20 + (i % 3 * 160), -20 - (i / 3 * 40)), new Vector2(150, 36));
        }

        world.Objects.Place(canvas);
    }

    private static float Along(Random random, float from, float to) => from + (random.NextSingle() * (to - from));

    private sealed class Walker : Component
    {
        /// <summary>
        /// The sine changes sign as time goes on, so the figure sways along z instead of leaving
        /// the picture. The step is per frame, at most 0.02.
        /// </summary>
        protected override void OnFrame() => Transform.LocalPosition += new Vector3(0, 0, MathF.Sin((float)World.Time.Now) * 0.02f);

        public void CallAppearedEvent() { }

        public void CallAttackedEvent() { }

        public void CallAttackCompleteEvent() { }
    }
}
