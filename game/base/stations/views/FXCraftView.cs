namespace Game.Entity;

/// <summary>Shows a station's smoke and light while it works.</summary>
public sealed class FXCraftView : StationView
{
    [Authored] private readonly SceneObject _workingFX = null!;

    /// <summary>Shown in between, if there is one.</summary>
    [Authored] private readonly SceneObject? _restingLook;

    public override void OnInitializing() => Show(isWorking: false);

    public override void OnSubscribeEvents()
    {
        Model.OnStartWork += OnStartWork;
        Model.OnCompleteWork += OnCompleteWork;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartWork -= OnStartWork;
        Model.OnCompleteWork -= OnCompleteWork;
    }

    private void OnStartWork() => Show(isWorking: true);

    private void OnCompleteWork() => Show(isWorking: false);

    private void Show(bool isWorking)
    {
        _workingFX.SetActive(isWorking);
        _restingLook?.SetActive(!isWorking);
    }
}
