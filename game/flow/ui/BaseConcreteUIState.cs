using Game.Events;

namespace Game.Core;

/// <summary>Shows a screen as long as it is current.</summary>
public abstract class BaseConcreteUIState<T>(UISMController controller, T uiController) : BaseUIState(controller) where T : Component
{
    protected T uiController { get; } = uiController;

    /// <summary>What the screen hears while it is shown.</summary>
    protected Listeners Listeners { get; } = new();

    public override void Enter()
    {
        if (uiController.IsAlive())
            uiController.Object.SetActive(true);
        else
            controller.World.Log.Error($"There is no {typeof(T).Name} to show. Add one to the screens of the scene.");

        Listeners.Add();
    }

    public override void Exit()
    {
        if (uiController.IsAlive())
            uiController.Object.SetActive(false);

        Listeners.Remove();
    }
}
