namespace Game.UI;

/// <summary>Passes the clicks of a plain button on together with itself, so that one handler can serve a row of choices.</summary>
public abstract class BaseChoiceButton : Component
{
    [Authored, FillsItself] private readonly Button _button = null!;

    private Action<BaseChoiceButton>? _action;

    /// <summary>Replaces the handler.</summary>
    public void Subscribe(Action<BaseChoiceButton> action) => _action = action;

    public void UnsubscribeAll() => _action = null;

    public void EnableInteraction() => _button.Interactable = true;

    public void DisableInteraction() => _button.Interactable = false;

    protected override void OnEnable() => _button.Clicked += OnClicked;

    protected override void OnDisable() => _button.Clicked -= OnClicked;

    private void OnClicked() => _action?.Invoke(this);
}

public sealed class GetButton : BaseChoiceButton;

public sealed class PreviewButton : BaseChoiceButton;

public readonly record struct ChoiceButtonBundle(BaseChoiceButton ClickReceiver, BaseTurretData Data);
