namespace Game.UI;

/// <summary>The stick under the thumb: it stands where the finger went down, and its knob leans to where the finger is now.</summary>
public sealed class Joystic : Component
{
    [Authored] private readonly Image _internalCircle = null!;
    [Authored] private readonly Image _externalCircle = null!;
    [Authored] private readonly float _maxLengthFromCenter = 60;

    public void Activate()
    {
        _externalCircle.Object.SetActive(true);
        _externalCircle.Transform.Position = new Vector3(World.Pointer.PressPosition, 0);
    }

    public void Move()
    {
        var ring = _externalCircle.Transform.Position;
        var offset = World.Pointer.Position - new Vector2(ring.X, ring.Y);
        var length = offset.Length();

        if (length > _maxLengthFromCenter)
            offset *= _maxLengthFromCenter / length;

        _internalCircle.Transform.LocalPosition = new Vector3(offset, 0);
    }

    public void Deactivate()
    {
        _internalCircle.Transform.LocalPosition = Vector3.Zero;
        _externalCircle.Object.SetActive(false);
    }
}
