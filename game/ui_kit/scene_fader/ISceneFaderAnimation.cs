namespace Game.UI;

/// <summary>A look of the cover between two scenes.</summary>
public interface ISceneFaderAnimation
{
    void Show(Action? callback);

    void Hide(Action? callback);

    void ShowImmediately();

    void HideImmediately();
}
