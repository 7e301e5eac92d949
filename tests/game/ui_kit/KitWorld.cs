/*
 * Gives a UI test a small world built around one JSON template, and cleans up the files and game
 * statics afterwards.
 */
using Engine;
using Game.Core;
using Tests.Content;

namespace Tests.UiKit;

/// <summary>A world with one object, which the test authors as a template.</summary>
public sealed class KitWorld : IDisposable
{
    private readonly ContentFolder _folder = new();
    private readonly TestWorld _run;

    public KitWorld(string template, Action<World>? prepare = null)
    {
        // The order matters: the template is written before the world opens the folder, and
        // prepare runs before the copy, so the new components already meet the prepared world.
        _folder.With("templates/thing.json", template);
        _run = new TestWorld(DevWorld.Options with { ExtraContentFolder = _folder.Path });
        prepare?.Invoke(World);
        Root = World.Objects.Copy(World.Templates.Get("thing"));
    }

    public World World => _run.World;

    public SceneObject Root { get; }

    public List<(LogLevel Level, string Text)> Logged => _run.Logged;

    public void Run(float seconds) => _run.Run(seconds);

    public void Dispose()
    {
        _run.Dispose();
        _folder.Dispose();
        GameStatics.Reset();
    }
}
