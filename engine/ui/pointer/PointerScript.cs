using System.Numerics;

namespace Engine;

/// <summary>A finger moved by a test or a demonstration instead of by a person.</summary>
public sealed class PointerScript : IPointerSource
{
    private Vector2 _position;
    private float _wheel;
    private bool _isDown;

    /// <summary>Off, as if another window had come to the front.</summary>
    public bool HasFocus { get; set; } = true;

    public void MoveTo(Vector2 position) => _position = position;

    public void MoveTo(float x, float y) => MoveTo(new Vector2(x, y));

    public void Press() => _isDown = true;

    public void Press(Vector2 position)
    {
        MoveTo(position);
        Press();
    }

    public void Release() => _isDown = false;

    public void Turn(float wheel) => _wheel += wheel;

    public PointerFrame Read(List<FingerState> fingers)
    {
        fingers.Add(new FingerState(0, _position, _isDown));
        var frame = new PointerFrame(HasFocus, Wheel: _wheel);
        _wheel = 0;
        return frame;
    }
}
