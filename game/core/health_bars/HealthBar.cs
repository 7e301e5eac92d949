namespace Game.Entity;

public class HealthBar : BaseHealthBar
{
    /// <summary>Shows full health at once, without the animation of a healing, and fades the bar.</summary>
    public void Reset()
    {
        Restore();
        SmoothDeactivate();
    }

    /// <summary>After damage: the health drops at once, and the second fill follows.</summary>
    public void UpdateHealth(int currentHealthValue, int maxHealthValue)
    {
        var share = Share(currentHealthValue, maxHealthValue);
        ActivateTemporary();
        UpdateHealthValue(share);
        DelayedUpdateDamageValue(share);
    }

    /// <summary>After healing: the second fill rises at once, and the health follows.</summary>
    public void RecoverHealth(int currentHealthValue, int maxHealthValue)
    {
        var share = Share(currentHealthValue, maxHealthValue);
        ActivateTemporary();
        DelayedHealthUpdateValue(share);
        UpdateDamageValue(share);
    }

    private static float Share(int current, int max) => CalculatorHandler.GetPercentage(current, max) / 100;
}
