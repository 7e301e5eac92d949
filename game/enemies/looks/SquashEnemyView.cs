/*
 * Plays a short scale punch on the figure whenever the model reports damage.
 */
namespace Game.Entity;

/// <summary>Squashes the figure for a moment at each hit.</summary>
public sealed class SquashEnemyView : GeneralEnemyView
{
    [Authored] private readonly Transform _figure = null!;
    [Authored] private readonly Vector3 _squash = new(0.1f, -0.1f, 0.1f);
    [Authored] private readonly float _seconds = 0.22f;

    private Tween _punch;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    private void OnDamaged()
    {
        // Finishing the running punch restores the scale first; otherwise quick hits would start
        // from a squashed figure.
        _punch.Complete();
        _punch = _figure.PunchScale(_squash, _seconds, vibrato: 5);
    }
}
