/*
 * Plays the spark particles each time the model raises OnFlick; without a particle system the
 * flick passes silently.
 */
namespace Game.UI;

public sealed class FXResourceVisualizerView : ResourceVisualizerView
{
    [Authored, FillsItself] private readonly ParticleImage _sparks = null!;

    public override void OnSubscribeEvents() => Model.OnFlick += OnFlick;

    public override void OnUnsubscribeEvents() => Model.OnFlick -= OnFlick;

    private void OnFlick() => _sparks.System?.Play();
}
