namespace Game.Entity;

public sealed class GateModel : BaseModel
{
    public event Action? OnOpen;

    /// <summary>It has been open since an earlier game.</summary>
    public event Action? OnImmediatelyOpen;

    public void CallOpenEvent() => OnOpen?.Invoke();

    public void CallImmediatelyOpenEvent() => OnImmediatelyOpen?.Invoke();
}
