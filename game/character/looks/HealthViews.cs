/*
 * Shows on the character what the model reports about his health, in four views that share only
 * the model. One blow can reach several of them: OnDamaged moves the bar and starts the flash,
 * while the amount comes by OnDamageVisualize. When his health is over the bar goes and his layer
 * changes, and OnRestore gives back the layer.
 */
using Game.Components;

namespace Game.Entity;

public sealed class HealthBarCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly HealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        _healthBar.Init();
        // The bar starts hidden, and only its own methods, called by the events below, can bring
        // it up.
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += _healthBar.UpdateHealth;
        Model.OnHealthRecovered += _healthBar.RecoverHealth;
        Model.OnHealthOver += _healthBar.SmoothDeactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= _healthBar.UpdateHealth;
        Model.OnHealthRecovered -= _healthBar.RecoverHealth;
        Model.OnHealthOver -= _healthBar.SmoothDeactivate;
    }
}

/// <summary>
/// Listens to events that carry the amount itself, since OnDamaged gives the health and its maximum
/// instead.
/// </summary>
public sealed class DamageVisualizerCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly DamageVisualizeHandler _damageHandler = null!;

    public override void OnInitializing() => _damageHandler.Initialize();

    public override void OnSubscribeEvents()
    {
        Model.OnDamageVisualize += OnDamageVisualize;
        Model.OnRecoveryVisualize += OnRecoveryVisualize;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamageVisualize -= OnDamageVisualize;
        Model.OnRecoveryVisualize -= OnRecoveryVisualize;
    }

    private void OnDamageVisualize(int damage) => _damageHandler.VisualizeDamage(damage);

    private void OnRecoveryVisualize(int value) => _damageHandler.VisualizeHealing(value);
}

/// <summary>He flashes when he is hurt.</summary>
public sealed class HighlightCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly Highlighter _highlighter = null!;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    public override void OnUnsubscribeEvents() => Model.OnDamaged -= OnDamaged;

    /// <summary>
    /// The numbers are ignored, so a loss of 1 flashes like a loss of 50.
    /// </summary>
    private void OnDamaged(int health, int maxHealth) => _highlighter.HighlightOverlay();
}

/// <summary>Nobody hunts, notices or collects on behalf of a dead character.</summary>
public sealed class LayerCharacterView : CharacterView
{
    /// <summary>
    /// Both names are looked up in World.Layers at each change, so they must match the names of
    /// layers there.
    /// </summary>
    private const string Dead = "Default";
    private const string Alive = "Player";

    public override void OnSubscribeEvents()
    {
        Model.OnHealthOver += OnHealthOver;
        Model.OnRestore += OnRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthOver -= OnHealthOver;
        Model.OnRestore -= OnRestore;
    }

    private void OnHealthOver() => Object.Layer = World.Layers[Dead];

    /// <summary>
    /// Sets this fixed layer, not the one that he had before he died.
    /// </summary>
    private void OnRestore() => Object.Layer = World.Layers[Alive];
}
