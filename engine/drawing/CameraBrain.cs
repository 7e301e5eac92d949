namespace Engine;

/// <summary>Says in a scene how the main camera goes from one <see cref="VirtualCamera"/> to the next.</summary>
public sealed class CameraBrain : Component
{
    private BlendClock _blendClock;

    /// <summary>Seconds from one camera to the next; 0 cuts.</summary>
    [Authored]
    public float BlendSeconds { get; private set; } = 1;

    [Authored]
    public BlendClock BlendClock
    {
        get => _blendClock;
        set
        {
            _blendClock = value;

            if (IsRunning)
                World.Cameras.BlendClock = value;
        }
    }

    /// <summary>True from the moment another camera goes live until the view has arrived there.</summary>
    public bool IsBlending => World.Cameras.IsBlending;

    protected internal override void OnEnable()
    {
        World.Cameras.BlendSeconds = BlendSeconds;
        World.Cameras.BlendClock = BlendClock;
    }
}
