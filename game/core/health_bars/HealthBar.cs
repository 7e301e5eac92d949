namespace Game.Entity;

public class HealthBar : BaseHealthBar
{
    /// <summary>Its owner has all his health again, without a healing to show.</summary>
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
