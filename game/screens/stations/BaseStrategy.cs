namespace Game.UI;

public interface IStrategy
{
    void Apply();
}

/// <summary>A panel that a station's canvas can show and hide.</summary>
public interface IStategyActivator
{
    void Activate();

    void Deactivate();
}

/// <summary>Shows one panel of a canvas in place of the others. It appears afresh even if it was the visible one.</summary>
public sealed class BaseStrategy(IStategyActivator activator, IReadOnlyList<IStategyActivator> panels) : IStrategy
{
    public void Apply()
    {
        foreach (var panel in panels)
            panel.Deactivate();

        activator.Activate();
    }
}
