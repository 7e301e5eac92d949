/*
 * Switches one scene object on when the model reports that work starts and off when it completes;
 * initializing hides it, so nothing shows before the first start.
 */
namespace Game.Entity;

/// <summary>Any station: shows its smoke and light while it works.</summary>
public sealed class FXCraftView : StationView
{
    [Authored] private readonly SceneObject _workingFX = null!;

    public override void OnInitializing() => _workingFX.SetActive(false);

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

    private void OnStartWork() => _workingFX.SetActive(true);

    private void OnCompleteWork() => _workingFX.SetActive(false);
}
