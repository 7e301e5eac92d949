namespace Game.UI;

/// <summary>A switch of the debug menu that flips its setting by itself.</summary>
public abstract class SwitchCheatButton : BaseStateCheatButton
{
    protected abstract bool IsOn { get; set; }

    /// <summary>Shows the setting on the button, and puts it into effect.</summary>
    protected abstract void ShowState();

    protected override void OnEnable()
    {
        Subscribe(Switch);
        ShowState();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UnsubscribeAll();
    }

    private void Switch()
    {
        IsOn = !IsOn;
        ShowState();
    }
}
