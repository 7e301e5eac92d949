using Game.Events;

namespace Game.Entity;

/// <summary>What a building site has got of its price. A unit counts when its icon has landed there.</summary>
public sealed class UpgradePointModel : BaseModel
{
    public event Action<IReadOnlyList<ResourcePayProgression>>? OnBuildProgress;

    public event Action? OnProgressComplete;

    [Authored]
    public TurretBuildData Data { get; set; } = null!;

    /// <summary>One for each resource of the price.</summary>
    public List<ResourcePayProgression> PayProgressions { get; } = [];

    public void AddProgress(ResourceData resource, int progress)
    {
        if (PayProgressions.Find(payment => payment.Resource == resource) is not { } paid)
            return;

        paid.AddProgression(progress);
        OnBuildProgress?.Invoke(PayProgressions);
        TurretSaveHandler.SetTurretTargetResources(Data.ID, resource.ID, paid.ProgressionLeft);

        var left = PayProgressions.ConvertAll(payment => new ResourceCapacity(payment.Resource, payment.ProgressionLeft, isPerkAffect: true));
        EventHolder<TaskEvents.Progression.OnTurretProgressionUpdate>.CallEvent(new(Data, left));

        if (PayProgressions.TrueForAll(payment => payment.IsCompleted))
            Complete();
    }

    /// <summary>The level opens the screen with the choice of turrets first, and only then is it there to hear of them.</summary>
    private void Complete()
    {
        OnProgressComplete?.Invoke();
        EventHolder<InteractionEvents.OnUpgrade>.CallEvent(new());
        EventHolder<UIEvents.OnUpgradesChoiceSet>.CallEvent(new(Data.ID, Data.TurretDatas));
    }
}
