namespace Game.UI;

/// <summary>Adds the second pair of bars of a kind that costs an advert.</summary>
public sealed class AdStatsTurretBuyButtonView : StatsTurretBuyButtonView
{
    [Authored] private readonly Image _damageAdProgressBar = null!;
    [Authored] private readonly Image _speedAdProgressBar = null!;

    protected override void OnProgressBarSet(BaseTurretData data)
    {
        base.OnProgressBarSet(data);
        _damageAdProgressBar.Fill = data.Damage.Y * PerCent;
        _speedAdProgressBar.Fill = data.Speed.Y * PerCent;
    }
}
