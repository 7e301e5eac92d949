using Game.Events;

namespace Game.Entity;

/// <summary>Walk into the trigger of an <see cref="InvestigateTaskSender"/>.</summary>
public sealed class InvestigateTask : BaseTask
{
    /// <summary>The task is also done if no object with the id is left in the scene.</summary>
    [Authored] private readonly bool _isSelfChecked;

    public override (Type Class, TaskID? ID)? Sender => (typeof(InvestigateTaskSender), TaskID);

    public override bool IsProgressRestored => !_isSelfChecked;

    public override void Start()
    {
        base.Start();
        EventHolder<TaskEvents.Task.Investigate.OnStart>.CallEvent(new(Subject));
    }

    public override void Complete()
    {
        base.Complete();
        EventHolder<TaskEvents.Task.Investigate.OnComplete>.CallEvent(new(Subject));
    }

    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.Investigate.OnInvestigated>(e => e.TaskID == Subject, _ => AddProgress(1));

    protected override void OnTaskChecked()
    {
        if (_isSelfChecked)
            AddFound(TaskProgressTarget - CountRemaining(Subject));
    }
}
