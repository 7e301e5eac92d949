using System.Numerics;

namespace Engine;

/// <summary>When the way from one virtual camera to the next goes on.</summary>
public enum BlendClock
{
    /// <summary>With the physics steps, like the figures that the camera follows.</summary>
    PhysicsStep,

    /// <summary>With every frame in real time, also while the game is paused.</summary>
    Frame,
}

/// <summary>
/// The main camera. It shows what the live <see cref="VirtualCamera"/> sees: the active one with the highest
/// priority, or the last activated among equals. When another one goes live, the view glides over to it.
/// </summary>
public sealed class Cameras(World world)
{
    private readonly List<VirtualCamera> _active = [];
    private CameraPose _from = CameraPose.Standard;
    private float _blended = 1;
    private float _shakeStrength;
    private float _shakeSeconds = 1;
    private float _shakeLeft;

    /// <summary>Seconds from one camera to the next; 0 cuts.</summary>
    public float BlendSeconds { get; set; } = 1;

    public BlendClock BlendClock { get; set; }

    public VirtualCamera? Live { get; private set; }

    /// <summary>True from the frame in which another camera goes live until the view has arrived there.</summary>
    public bool IsBlending => _blended < 1 || (FindLive() is { } next && next != Live);

    /// <summary>What the main camera sees now, also in mid-blend.</summary>
    public CameraPose Pose { get; private set; } = CameraPose.Standard;

    /// <summary>From the world to the picture, as shaders want it.</summary>
    public Matrix4x4 ViewProjection { get; private set; } = CameraPose.Standard.ViewProjection(Screen.StandardAspect);

    /// <summary>
    /// Where a world point lies in the view: 0 to 1 from the left and from the bottom, and as depth the metres
    /// in front of the camera, negative behind it.
    /// </summary>
    public Vector3 ToViewport(Vector3 point)
    {
        var clip = Vector4.Transform(point, ViewProjection);

        // Behind the camera the picture stands on its head; the sign of the depth tells.
        var scale = clip.W == 0 ? 0 : 0.5f / clip.W;
        return new Vector3(0.5f + (clip.X * scale), 0.5f + (clip.Y * scale), clip.W);
    }

    /// <summary>Whether a world point lies in the picture, or beyond its edges by less than a margin, in widths and heights of it.</summary>
    public bool Shows(Vector3 point, float margin = 0)
    {
        var place = ToViewport(point);
        return place.Z > 0 && Math.Abs(place.X - 0.5f) < 0.5f + margin && Math.Abs(place.Y - 0.5f) < 0.5f + margin;
    }

    /// <summary>Like <see cref="ToViewport"/>, in units of the <see cref="Screen"/> from its bottom left corner.</summary>
    public Vector3 ToScreen(Vector3 point) => ToViewport(point) * new Vector3(world.Screen.Width, world.Screen.Height, 1);

    /// <summary>From the camera through a point of the screen.</summary>
    public (Vector3 Origin, Vector3 Direction) ScreenRay(Vector2 screenPoint)
    {
        var height = Pose.HalfHeight(world.Screen.Aspect);
        var x = ((screenPoint.X / world.Screen.Width * 2) - 1) * height * world.Screen.Aspect;
        var y = ((screenPoint.Y / world.Screen.Height * 2) - 1) * height;
        return (Pose.Position, Vector3.Normalize(Vector3.Transform(new Vector3(x, y, 1), Pose.Rotation)));
    }

    /// <summary>Ends a running blend: the view jumps to the live camera.</summary>
    public void Cut()
    {
        Live = FindLive();
        _blended = 1;
        Show();
    }

    /// <summary>A blast jolts the view by so many metres, less and less, if its place can be seen. The strongest one counts, and a pause doesn't prolong it.</summary>
    public void Shake(Vector3 place, float strength = 0.15f, float seconds = 0.25f)
    {
        var present = _shakeStrength * _shakeLeft / _shakeSeconds;

        if (Shows(place) && strength > present)
            (_shakeStrength, _shakeSeconds, _shakeLeft) = (strength, seconds, seconds);
    }

    internal void Add(VirtualCamera camera) => _active.Add(camera);

    internal void Remove(VirtualCamera camera) => _active.Remove(camera);

    internal void StepBlend(float seconds)
    {
        if (BlendClock == BlendClock.PhysicsStep)
            Blend(seconds);
    }

    internal void Advance()
    {
        foreach (var camera in _active)
            camera.Follow();

        GoLive();

        if (BlendClock == BlendClock.Frame)
            Blend(world.Time.RealDelta);

        Show();
        Jolt(world.Time.RealDelta);
    }

    private VirtualCamera? FindLive()
    {
        VirtualCamera? best = null;

        foreach (var camera in _active)
        {
            if (best is null || camera.Priority >= best.Priority)
                best = camera;
        }

        return best;
    }

    private void GoLive()
    {
        var next = FindLive();

        if (next == Live || next is null)
            return;

        // The first camera of all has nothing to come from.
        _from = Pose;
        _blended = Live is null || BlendSeconds <= 0 ? 1 : 0;
        Live = next;
    }

    private void Blend(float seconds)
    {
        if (_blended < 1)
            _blended = Math.Min(_blended + (seconds / Math.Max(BlendSeconds, 1e-5f)), 1);
    }

    private void Show()
    {
        if (Live.IsAlive())
            Pose = _blended < 1 ? CameraPose.Blend(_from, Live.Pose, Smooth(_blended)) : Live.Pose;

        ViewProjection = Pose.ViewProjection(world.Screen.Aspect);
    }

    private void Jolt(float seconds)
    {
        if (_shakeLeft <= 0)
            return;

        _shakeLeft = Math.Max(_shakeLeft - seconds, 0);
        var jolt = world.Particles.Random.InCircle() * (_shakeStrength * _shakeLeft / _shakeSeconds);
        Pose = Pose with { Position = Pose.Position + (Pose.Right * jolt.X) + (Pose.Up * jolt.Y) };
        ViewProjection = Pose.ViewProjection(world.Screen.Aspect);
    }

    private static float Smooth(float x) => x * x * (3 - (2 * x));
}
