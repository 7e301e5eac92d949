namespace Game.Entity;

/// <summary>The tasks of one scene, in order. Saved games hold a place in the list, so new tasks go before the last one only.</summary>
public sealed class TaskContainer : Asset, IChecked
{
    [Authored] private readonly DefendBaseTask _defendTask = null!;

    [Authored]
    public BaseTask[] Tasks { get; private set; } = [];

    /// <summary>Takes the place of the listed task while a wave attacks.</summary>
    public DefendBaseTask DefendTask => _defendTask;

    /// <summary>The last task for any index past the end; null if the list is empty.</summary>
    public BaseTask? GetTaskAt(int index) => IsTaskExistAt(index) ? Tasks[index] : Tasks.LastOrDefault();

    /// <summary>-1 for a task that is not listed.</summary>
    public int GetTaskIndex(BaseTask task) => Array.IndexOf(Tasks, task);

    public bool IsTaskExistAt(int index) => index < Tasks.Length;

    void IChecked.Check(ContentCheck check) => check.That(Tasks.LastOrDefault() is not ISkippableTask, nameof(Tasks),
        $"the last task can be skipped, which leaves nothing to show. End the list with a {nameof(CoomingSoonTask)}.");
}
