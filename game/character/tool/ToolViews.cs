/*
 * These views each show one side of the tool: its mesh, place, growth, trigger, flash or
 * particles. They don't call one another but react to events of the shared ToolModel, so the order
 * in which the model raises them decides the order of the effects. Only the trigger view also
 * reports back, by handing contacts to the model. Each subscription is undone by its counterpart
 * in OnUnsubscribeEvents.
 */
namespace Game.Entity.Tool;

public abstract class ToolView : Initiable<ToolModel>;

public sealed class MeshToolView : ToolView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshFilter = null!;

    public override void OnSubscribeEvents() => Model.OnUpdateMesh += OnUpdateMesh;

    public override void OnUnsubscribeEvents() => Model.OnUpdateMesh -= OnUpdateMesh;

    private void OnUpdateMesh(Model? mesh) => _meshFilter.Model = mesh;
}

/// <summary>Hangs the tool on the back or puts it into the hand.</summary>
public sealed class PositionerToolView : ToolView
{
    [Authored] private readonly Transform _back = null!;
    [Authored] private readonly Transform _hand = null!;

    /// <summary>
    /// Starts the tool on the back without raising a model event, so no growing animation is asked
    /// for.
    /// </summary>
    public override void OnInitializing() => PutToBack();

    public override void OnSubscribeEvents()
    {
        Model.OnPutToBack += PutToBack;
        Model.OnPutToHand += PutToHand;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPutToBack -= PutToBack;
        Model.OnPutToHand -= PutToHand;
    }

    private void PutToBack() => Hang(_back, GameConfig.Instance.Tool.Animation.BackScale);

    private void PutToHand() => Hang(_hand, 1);

    /// <summary>
    /// Without the world pose the tool follows the pose of its new parent. The scale is then set
    /// outright, as hand and back use different sizes.
    /// </summary>
    private void Hang(Transform place, float scale)
    {
        Transform.SetParent(place, keepWorldPose: false);
        Transform.LocalScale = new Vector3(scale);
    }
}

/// <summary>The tool grows out of nothing wherever it appears.</summary>
public sealed class TweenToolView : ToolView
{
    private Tween _spawn;

    private static ToolAnimationBlock Animation => GameConfig.Instance.Tool.Animation;

    public override void OnSubscribeEvents()
    {
        Model.OnSpawnHand += OnSpawnHand;
        Model.OnSpawnBack += OnSpawnBack;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnSpawnHand -= OnSpawnHand;
        Model.OnSpawnBack -= OnSpawnBack;
    }

    private void OnSpawnHand() => Spawn(1);

    private void OnSpawnBack() => Spawn(Animation.BackScale);

    private void Spawn(float scale)
    {
        // Ends the previous growth first, or two tweens would write the same scale. If the tool
        // goes to the back while still growing in the hand, only the growth to BackScale goes on.
        _spawn.Complete();
        _spawn = Transform.TweenScale(scale, Animation.SpawnDuration, from: 0).Ease(Animation.SpawnCurve);
    }
}

public sealed class TriggerToolView : ToolView
{
    [Authored, FillsItself] private readonly ToolTrigger _trigger = null!;

    public override void OnInitializing() => _trigger.Deactivate();

    /// <summary>
    /// Contacts go through the model, which filters out repeats and lootables above the tool's
    /// level, before the controller hears of them.
    /// </summary>
    public override void OnSubscribeEvents()
    {
        Model.OnActivate += _trigger.Activate;
        Model.OnDeactivate += _trigger.Deactivate;
        _trigger.OnCatched += Model.CallCatchedEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= _trigger.Activate;
        Model.OnDeactivate -= _trigger.Deactivate;
        _trigger.OnCatched -= Model.CallCatchedEvent;
    }
}

/// <summary>A new tool flashes once.</summary>
public sealed class HighlightToolView : ToolView
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;

    private Tween _highlight;

    public override void OnInitializing() => _highlighting.Enabled = false;

    public override void OnSubscribeEvents() => Model.OnHighlight += OnHighlight;

    public override void OnUnsubscribeEvents() => Model.OnHighlight -= OnHighlight;

    private void OnHighlight()
    {
        // The old flash has to end before the highlight is enabled: its OnDone disables the same
        // component and could otherwise switch off the new flash.
        _highlight.Complete();
        var settings = GameConfig.Instance.Tool.Highlight;
        _highlighting.Enabled = true;
        _highlighting.Color = settings.HighlightColor;
        // Two yoyo loops make one flash: the overlay rises from 0 to HighlightIntension, falls
        // back to 0, and the component is then disabled.
        _highlight = _highlighting.TweenOverlay(settings.HighlightIntension, settings.HighlightDuration, from: 0)
            .Ease(settings.HighlightCurve)
            .Loops(2, LoopKind.Yoyo)
            .OnDone(() => _highlighting.Enabled = false);
    }
}

public sealed class FXToolView : ToolView
{
    [Authored] private readonly ParticleSystem _hitFX = null!;
    [Authored] private readonly ParticleSystem _boostedFX = null!;

    public override void OnInitializing() => _hitFX.Stop();

    /// <summary>
    /// The hit effect runs from the moment the tool is in the hand until it goes to the back; the
    /// boosted effect follows the multiplier. Removing a method group works because delegates with
    /// the same target and method are equal.
    /// </summary>
    public override void OnSubscribeEvents()
    {
        Model.OnPutToHand += _hitFX.Play;
        Model.OnPutToBack += OnPutToBack;
        Model.OnBoostedStart += _boostedFX.Play;
        Model.OnBoostedComplete += OnBoostedComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPutToHand -= _hitFX.Play;
        Model.OnPutToBack -= OnPutToBack;
        Model.OnBoostedStart -= _boostedFX.Play;
        Model.OnBoostedComplete -= OnBoostedComplete;
    }

    private void OnPutToBack() => _hitFX.Stop();

    private void OnBoostedComplete() => _boostedFX.Stop();
}
