/*
 * Fades a line's heat colour in or out through its alpha, a little each frame, in the direction
 * last set by StartHeat or StartCoolDown.
 */
namespace Game.Entity.Guns;

/// <summary>Lets a muzzle glow red the longer its gun is at work.</summary>
public sealed class MuzzleHeatEffect : Component
{
    [Authored, FillsItself] private readonly LineRenderer _muzzleRenderer = null!;
    [Authored] private readonly Color _heatColor = Color.Parse("#FF4A1E");
    [Authored] private readonly float _heatDuration = 2.5f;
    [Authored] private readonly float _coolDownDuration = 1.5f;

    private float _heat;
    private bool _isHeating;

    public void StartHeat() => _isHeating = true;

    public void StartCoolDown() => _isHeating = false;

    protected override void OnFrame()
    {
        // With the default durations, 1 second of heating from cold gives 1 / 2.5 = 0.4, which
        // then cools away in 0.4 * 1.5 = 0.6 seconds.
        _heat = Maths.MoveTowards(_heat, _isHeating ? 1 : 0, World.Time.FrameDelta / (_isHeating ? _heatDuration : _coolDownDuration));
        _muzzleRenderer.Color = _heatColor.WithAlpha(_heat);
    }
}
