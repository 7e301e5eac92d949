using System.Numerics;
using Engine;

namespace Tests.Ui;

/// <summary>A screen with one canvas and a scripted finger.</summary>
public sealed class UiWorld : IDisposable
{
    private readonly TestWorld _world = new();

    public UiWorld()
    {
        World.Pointer.Source = Finger;
        Canvas = Add(null, new Vector2(0.5f), default, default);
        Canvas.Object.Add<Canvas>();
        World.Objects.Place(Canvas.Object);
    }

    public World World => _world.World;

    public PointerScript Finger { get; } = new();

    public UiRect Canvas { get; }

    public List<(LogLevel Level, string Text)> Logged => _world.Logged;

    /// <summary>Adds an element by the point of its parent on which it hangs.</summary>
    public UiRect Add(UiRect? parent, Vector2 corner, Vector2 at, Vector2 size)
    {
        var rect = new UiRect();
        _ = new SceneObject(World, "element", rect);

        if (parent is not null)
            rect.SetParent(parent);

        rect.Place(corner, at, size);
        return rect;
    }

    /// <summary>Adds a component on an element that lies at a place of the screen, counted from the bottom left.</summary>
    public T Add<T>(float x, float y, float width, float height, UiRect? parent = null) where T : Component, new() =>
        Add(parent ?? Canvas, Vector2.Zero, new Vector2(x, y), new Vector2(width, height)).Object.Add<T>();

    public void Run(float seconds) => _world.Run(seconds);

    public void Step() => _world.Step();

    /// <summary>Presses and releases at a point, a frame each.</summary>
    public void Click(float x, float y)
    {
        Finger.Press(new Vector2(x, y));
        Step();
        Finger.Release();
        Step();
    }

    public void Dispose() => _world.Dispose();
}
