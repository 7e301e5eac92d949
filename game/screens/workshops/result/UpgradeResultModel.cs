namespace Game.UI;

/// <summary>The step from one level to the next. Events with two values give the old one first.</summary>
public sealed class UpgradeResultModel : BaseModel
{
    public event Action<Sprite, Sprite>? OnIconSet;
    public event Action<int, int>? OnLevelSet;
    public event Action<int, int>? OnDamageSet;
    public event Action<List<LootableData>>? OnBreakableObjectsSet;

    /// <summary>Raised after all the data.</summary>
    public event Action? OnInit;

    public event Action? OnIconFXActivate;
    public event Action? OnDisappear;

    public void Init(ToolData previous, ToolData next)
    {
        Compare(previous, next, previous.Damage, next.Damage);
        OnBreakableObjectsSet?.Invoke(next.BreakableObjects);
        OnInit?.Invoke();
    }

    public void Init(WeaponData previous, WeaponData next)
    {
        Compare(previous, next, previous.Damage, next.Damage);
        OnInit?.Invoke();
    }

    public void CallIconFXActivateEvent() => OnIconFXActivate?.Invoke();

    public void CallDisappearEvent() => OnDisappear?.Invoke();

    private void Compare(BaseUpgradeData previous, BaseUpgradeData next, int previousDamage, int nextDamage)
    {
        OnIconSet?.Invoke(previous.Icon, next.Icon);
        OnLevelSet?.Invoke(previous.Level, next.Level);
        OnDamageSet?.Invoke(previousDamage, nextDamage);
    }
}

public abstract class ToolResultView : Initiable<UpgradeResultModel>
{
    protected static ToolUpgradeBlock Settings => GameConfig.Instance.UITweens.ToolUpgrade;
}
