namespace Game.Entity;

public sealed class GateModel : BaseModel
{
    public event Action? OnOpen;

    /// <summary>A saved game has it open: show that without animation.</summary>
    public event Action? OnImmediatelyOpen;

    public void CallOpenEvent() => OnOpen?.Invoke();

    public void CallImmediatelyOpenEvent() => OnImmediatelyOpen?.Invoke();
}
