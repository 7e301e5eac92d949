namespace Game.Entity;

/// <summary>Switches other objects on and off as the damage grows: smoke, flames, a lamp.</summary>
public sealed class StageDeactivatorBaseObjectView : MotorbikeView
{
    /// <summary>The last one counts when the vehicle is about to be lost.</summary>
    [Authored] private readonly List<StageDeactivationRequest> _requests = [];

    public override void OnSubscribeEvents()
    {
        Model.OnStageChanged += OnStageChanged;
        Model.OnPreDestroyed += OnPreDestroyed;
        Model.OnRepair += OnRepair;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStageChanged -= OnStageChanged;
        Model.OnPreDestroyed -= OnPreDestroyed;
        Model.OnRepair -= OnRepair;
    }

    private void OnStageChanged(int stage) => _requests.Find(request => request.StageNumber == stage)?.Apply(isDamaged: true);

    private void OnPreDestroyed()
    {
        if (_requests.Count > 0)
            _requests[^1].Apply(isDamaged: true);
    }

    private void OnRepair()
    {
        foreach (var request in _requests)
            request.Apply(isDamaged: false);
    }
}
