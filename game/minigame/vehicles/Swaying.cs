namespace Game.MiniGame;

/// <summary>Swings its object round its authored pose: a helicopter in the air, a weaving motorcycle, a boat.</summary>
public sealed class Swaying : Component
{
    /// <summary>Metres to either side.</summary>
    [Authored] private readonly Vector3 _shift;

    /// <summary>Degrees of pitch, yaw and roll to either side. The turn is a quarter of a swing ahead, as in steering.</summary>
    [Authored] private readonly Vector3 _turn;

    /// <summary>Of one whole swing.</summary>
    [Authored] private readonly float _seconds = 4;

    private Vector3 _restPosition;
    private Quaternion _restRotation;
    private float _phase;

    protected override void OnCreate() => (_restPosition, _restRotation) = (Transform.LocalPosition, Transform.LocalRotation);

    protected override void OnFrame()
    {
        _phase = (_phase + (MathF.Tau * World.Time.Delta / _seconds)) % MathF.Tau;
        var (sin, cos) = MathF.SinCos(_phase);
        Transform.LocalPosition = _restPosition + (_shift * sin);
        Transform.LocalRotation = _restRotation * Angles.ToRotation(_turn * cos);
    }
}
