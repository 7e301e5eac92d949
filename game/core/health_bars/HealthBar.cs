namespace Game.Entity;

public class HealthBar : BaseHealthBar
{
    /// <summary>Somebody was hurt: the health drops at once, and what was lost follows.</summary>
    public void UpdateHealth(int currentHealthValue, int maxHealthValue)
    {
        var share = Share(currentHealthValue, maxHealthValue);
        ActivateTemporary();
        UpdateHealthValue(share);
        DelayedUpdateDamageValue(share);
    }

    /// <summary>Somebody heals: what is regained shows at once, and the health follows.</summary>
    public void RecoverHealth(int currentHealthValue, int maxHealthValue)
    {
        var share = Share(currentHealthValue, maxHealthValue);
        ActivateTemporary();
        DelayedHealthUpdateValue(share);
        UpdateDamageValue(share);
    }

    private static float Share(int current, int max) => CalculatorHandler.GetPercentage(current, max) / 100;
}
