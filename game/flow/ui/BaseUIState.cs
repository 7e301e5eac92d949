/*
 * Gives UI states the controller through which they switch screens and reach the world.
 */
namespace Game.Core;

public abstract class BaseUIState(UISMController controller) : BaseState
{
    protected UISMController controller { get; } = controller;
}

/// <summary>Before the level starts.</summary>
public sealed class NoneUIState(UISMController controller) : BaseUIState(controller);
