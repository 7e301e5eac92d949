namespace Game.Entity;

public sealed class GateModel : BaseModel
{
    public event Action? OnOpen;

    /// <summary>The gate is open from the start, which is shown without animation.</summary>
    public event Action? OnImmediatelyOpen;

    public void CallOpenEvent() => OnOpen?.Invoke();

    public void CallImmediatelyOpenEvent() => OnImmediatelyOpen?.Invoke();
}
