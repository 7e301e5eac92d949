using Game.Events;

namespace Game.Entity;

/// <summary>A broken object that the player mends by paying its price. It puts the repaired object in its place and then goes.</summary>
/// <remarks>It starts before other components, so that <see cref="IsRepaired"/> is true to the save when they ask.</remarks>
[Priority(-1)]
public sealed class RepairableController : BaseController<RepairableModel, RepairableView>, IIDSettable
{
    private Listeners _listeners = null!;

    /// <summary>The repair has been shown. Not raised for an object that was repaired in an earlier game.</summary>
    public event Action? OnRepaired;

    public bool IsRepaired => model.IsRepaired;

    public uint GetID() => model.ID;

    public void SetID_Editor(uint id) => model.RegisterID(id);

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<FixableEvents.OnFixPayment>(OnFixPayment)
        .On<TaskEvents.Progression.OnRepairableProgressCheck>(OnRepairableProgressCheck)
        .On<TaskEvents.Progression.OnProgressCheck>(OnProgressCheck)
        .On<TutorialEvents.OnRepairTutorialStart>(OnRepairTutorialStart);

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
        model.OnRepairComplete += OnRepairComplete;
        model.OnDestroy += Remove;
    }

    protected override void OnControllerStart()
    {
        if (!RepairableSaveHandler.TryGetProgression(model.ID, out var saved))
            return;

        if (saved.Exists(static left => left.Count != 0))
        {
            model.CallResourcesProgressInitEvent(saved);
            return;
        }

        model.CallImmediatelyRepairEvent();
        Remove();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
        model.OnRepairComplete -= OnRepairComplete;
        model.OnDestroy -= Remove;
    }

    private void OnFixPayment(FixableEvents.OnFixPayment payment)
    {
        if (model.IsActivated)
            model.CallPaymentEvent(payment.ResourceData, payment.RectPosition);
    }

    private void OnRepairableProgressCheck(TaskEvents.Progression.OnRepairableProgressCheck check)
    {
        if (check.ID == model.TaskID && model.CallProgressionGetEvent() is { } left)
            check.OnRequestCallback?.Invoke(left);
    }

    // Tasks take an answer for "still broken", so a repaired object is silent in the seconds before it goes.
    private void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check)
    {
        if (check.TaskID == model.TaskID && !IsRepaired)
            check.ProgressCallback.AddProgress();
    }

    private void OnRepairTutorialStart(TutorialEvents.OnRepairTutorialStart tutorial)
    {
        if (tutorial.Data != model.RepairableData)
            return;

        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(Transform, IsReversed: false));
        EventHolder<CameraEvents.OnCameraLock>.CallEvent(new());
    }

    private void OnRepairComplete()
    {
        OnRepaired?.Invoke();
        EventHolder<TaskEvents.Task.OnRepaired>.CallEvent(new(model.TaskID));
    }

    private void Remove() => Object.Destroy();
}

public abstract class RepairableView : Initiable<RepairableModel>;

public sealed class RepairableTrigger : BaseInteractionTrigger;

/// <summary>Marks the template that takes the place of a broken object.</summary>
public sealed class RepairedObject : Component;
