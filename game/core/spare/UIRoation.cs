namespace Game.UI;

/// <summary>Turns like a wheel while it is enabled.</summary>
public sealed class UIRoation : Component
{
    /// <summary>Degrees a second.</summary>
    [Authored]
    private readonly float rotationSpeed = 90;

    protected override void OnFrame() => Transform.LocalAngles += new Vector3(0, 0, rotationSpeed * World.Time.Delta);
}
