namespace Game.UI;

/// <summary>A damage boost that never ends. It is bought once.</summary>
public abstract class BaseSpecialProposition : BaseProposition
{
    [Authored] private readonly Label _factor = null!;

    protected abstract int Factor { get; }

    public abstract bool IsPropositionPurchased();

    public abstract void GetProposition();

    protected override void OnEnable()
    {
        base.OnEnable();
        _factor.Text = $"x{Factor}";
    }
}
