/*
 * Makes the interface a component, so that an authored field can hold any look of the cover.
 */
namespace Game.UI;

public abstract class BaseSceneFaderAnimation : Component, ISceneFaderAnimation
{
    public abstract void Hide(Action? callback);

    public abstract void HideImmediately();

    public abstract void Show(Action? callback);

    public abstract void ShowImmediately();
}
