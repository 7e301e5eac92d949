/*
 * Plays the tool's particle effects on its model's events: the hit effect starts when the tool
 * comes into the hand and stops when it goes to the back, and the boosted one lasts from the
 * boost's start to its completion.
 */
namespace Game.Entity.Tool;

public sealed class FXToolView : ToolView
{
    [Authored] private readonly ParticleSystem _hitFX = null!;
    [Authored] private readonly ParticleSystem _boostedFX = null!;

    public override void OnInitializing() => _hitFX.Stop();

    public override void OnSubscribeEvents()
    {
        Model.OnPutToHand += _hitFX.Play;
        Model.OnPutToBack += OnPutToBack;
        Model.OnBoostedStart += _boostedFX.Play;
        Model.OnBoostedComplete += OnBoostedComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        // This finds its subscription because delegates of the same method on the same object are
        // equal.
        Model.OnPutToHand -= _hitFX.Play;
        Model.OnPutToBack -= OnPutToBack;
        Model.OnBoostedStart -= _boostedFX.Play;
        Model.OnBoostedComplete -= OnBoostedComplete;
    }

    private void OnPutToBack() => _hitFX.Stop();

    private void OnBoostedComplete() => _boostedFX.Stop();
}
