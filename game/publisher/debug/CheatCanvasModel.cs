namespace Game.UI;

public sealed class CheatCanvasModel : BaseModel
{
    private bool _isActivated;

    public event Action? OnActivate;

    public event Action? OnDeactivate;

    /// <summary>Asks to open and to close in turn, whether or not the tab may open.</summary>
    public void CallCheatButtonPressEvent()
    {
        _isActivated = !_isActivated;
        (_isActivated ? OnActivate : OnDeactivate)?.Invoke();
    }
}
