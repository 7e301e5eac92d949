namespace Game.Data;

/// <summary>
/// A task finds its target over the bus, so without an observer it shows no arrows and its card is dead, and without a sender it never
/// hears what the player does. Nothing else fails.
/// Only the game's own scenes are checked: test yards borrow a list of tasks without its places.
/// </summary>
internal sealed class TaskTargets : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var scene in content.World.Scenes.BuildList.Where(content.Scenes.ContainsKey))
        {
            var senders = content.In<ITaskSender>(scene).Select(sender => (sender.GetType(), (TaskID?)sender.TaskID)).ToHashSet();
            var observed = content.In<BaseTaskObserver>(scene).Select(observer => observer.TaskID).ToHashSet();

            foreach (var task in content.In<TaskController>(scene).SelectMany(controller => controller.Tasks))
            {
                if (task.TaskID is { } target && !observed.Contains(target))
                    check.Report(task, nameof(BaseTask.TaskID), $"{scene} has no {nameof(TaskObserver)} for {target.Name}. Put one where the arrows are to end.");

                if (task.Sender is { } sender && !senders.Contains(sender))
                    check.Report(task, nameof(BaseTask.TaskID), $"{scene} has no {sender.Class.Name} for {sender.ID?.Name}, so the task counts as done at once. Put one on what it is about.");
            }
        }
    }
}
