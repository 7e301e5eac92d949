namespace Game.Entity;

/// <summary>Is met when a repairable object has been repaired, or if none is named.</summary>
public sealed class RepairMotionEvent : BaseMotionEvent
{
    [Authored] private readonly RepairableController? _repairable;

    public override void Start()
    {
        if (_repairable.IsAlive() && !_repairable.IsRepaired)
            _repairable.OnRepaired += CallCompleteEvent;
        else
            CallCompleteEvent();
    }

    public override void Complete()
    {
        if (_repairable.IsAlive())
            _repairable.OnRepaired -= CallCompleteEvent;
    }
}
