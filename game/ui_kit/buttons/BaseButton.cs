namespace Game.UI;

/// <summary>
/// A button of the game's screens. It squeezes and clicks under every finger; only <see cref="OnPress"/> stays away while
/// it is switched off. Screens attach and detach their handlers together with themselves.
/// </summary>
public class BaseButton : Switchable, IPointerDown, IPointerUp, IPointerClick
{
    [Authored, FillsItself] protected readonly Button clickReceiver = null!;
    [Authored] protected bool _isPressAnimated = true;
    [Authored] protected bool _isPressSound = true;

    private SoundHandler _soundHandler = null!;
    private ButtonPress _buttonPress = null!;

    public event Action? OnPressIn;

    public event Action? OnPress;

    public event Action? OnPressOut;

    [Inject]
    public void Construct(SoundHandler soundHandler) => _soundHandler = soundHandler;

    public void Interactable() => clickReceiver.Interactable = true;

    public void NonInteractable() => clickReceiver.Interactable = false;

    public void Subscribe(Action action) => OnPress += action;

    public void Unsubscribe(Action action) => OnPress -= action;

    public void UnsubscribeAll() => OnPress = null;

    public void OnPointerDown(PointerEvent pointer)
    {
        OnPressIn?.Invoke();

        if (_isPressAnimated)
            _buttonPress.PressIn();

        if (_isPressSound)
            _soundHandler.PlayButton();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        OnPressOut?.Invoke();

        if (_isPressAnimated)
            _buttonPress.PressOut();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        // A claim or a purchase changes several saved values, and a killed game must keep all of them or none.
        if (clickReceiver.Interactable && OnPress is { } press)
            SaveHandlers.InOneWrite(press);
    }

    protected override void OnCreate() => _buttonPress = new ButtonPress((UiRect)Transform);

    protected override void OnDisable() => _buttonPress.Stop();
}
