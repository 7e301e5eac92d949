namespace Game.MiniGame;

/// <summary>Flashes the figure when it is hit. A hit during a flash doesn't prolong it.</summary>
public sealed class DamagableFlicker : Component
{
    /// <summary>Authored switched off, with the colour of the flash.</summary>
    [Authored, FillsItself] private readonly Highlight _flash = null!;

    /// <summary>Real seconds.</summary>
    [Authored] private readonly float _flickTime = 0.2f;

    private IDamagable _damagable = null!;
    private double _endsAt;

    [Inject]
    public void Construct(IDamagable damagable)
    {
        _damagable = damagable;
        _damagable.OnDamage += OnDamage;
    }

    protected override void OnFrame()
    {
        if (_flash.Enabled && World.Time.RealNow >= _endsAt)
            _flash.Enabled = false;
    }

    protected override void OnDestroy() => _damagable.OnDamage -= OnDamage;

    private void OnDamage(DamageData data)
    {
        if (!_flash.Enabled)
            (_flash.Enabled, _endsAt) = (true, World.Time.RealNow + _flickTime);
    }
}
