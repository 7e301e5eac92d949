/*
 * Compares the coins with the last known number at each change of the resources, and restarts one
 * shared pulse when they have risen.
 */
namespace Brimvale.UI;

/// <summary>Pulses objects whenever the player gains coins.</summary>
public sealed class CoinsPulseUI : Component
{
    [Authored] private readonly Transform[] pulseObjects = [];

    /// <summary>The scales at which a pulse begins and ends.</summary>
    [Authored] private readonly Vector2 pulseMinMax = new(1, 1.25f);
    [Authored] private readonly float pulseDuration = 0.5f;
    [Inject] private readonly GameResourcesController _resourcesController = null!;

    private int previousCoinsCount;
    private Sequence sequence;

    protected override void OnEnable() => _resourcesController.OnResourcesChanged += OnCoinsChanged;

    /// <summary>
    /// Taken at the start, so that coins already owned do not count as a gain.
    /// </summary>
    protected override void OnStart() => previousCoinsCount = _resourcesController.Coins;

    protected override void OnDisable() => _resourcesController.OnResourcesChanged -= OnCoinsChanged;

    private void OnCoinsChanged()
    {
        if (_resourcesController.Coins > previousCoinsCount)
        {
            sequence.Kill();
            // Holds the pulses of all objects, so that the next gain can stop them with one Kill.
            sequence = World.Tweens.Sequence();

            foreach (var pulsing in pulseObjects)
                sequence.Join(pulsing.TweenScale(pulseMinMax.Y, pulseDuration, from: pulseMinMax.X).Ease(Ease.OutElastic));
        }

        // Follows losses too: from 100 to 60 and then to 80 is a gain and pulses.
        previousCoinsCount = _resourcesController.Coins;
    }
}
