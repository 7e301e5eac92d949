using Game.Entity.Repairable;

namespace Game.Entity;

/// <summary>A gate that has just been repaired opens, and stays open for good.</summary>
public sealed class GateController : BaseController<GateModel, GateView>, IRepairable
{
    private const float OpenDelay = 0.33f;

    /// <summary>The gate is open from the start, without a repair.</summary>
    [Authored] private readonly bool _isOpen;

    void IRepairable.DelayedRepair() => Run(Open());

    public void ImmediatelyRepair() => model.CallImmediatelyOpenEvent();

    protected override void OnControllerStart()
    {
        if (_isOpen)
            ImmediatelyRepair();
    }

    private IEnumerator<Wait> Open()
    {
        yield return Wait.Seconds(OpenDelay);
        model.CallOpenEvent();
    }
}

public abstract class GateView : Initiable<GateModel>;
