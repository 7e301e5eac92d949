using Game.UI;

namespace Dev.Journeys;

/// <summary>What the player reads on the task card.</summary>
public sealed class TaskCard(Session session)
{
    /// <summary>What is listed with a number. Once there is enough of it, a tick stands in its place.</summary>
    private IEnumerable<ResourceData> Listed => session.All<ResourceInfIcon>()
        .Where(entry => entry.Object.GetInChildren<Label>() is not null)
        .Select(entry => ShownBy(entry.Object.GetInChildren<Image>()!.Sprite));

    /// <summary>What he has to gather for a task.</summary>
    public List<ResourceData> MissingFor(BaseTask task) => task is CollectResourceTask ? [ShownBy(task.TaskInfo.Icon)] : [.. Listed];

    /// <summary>The resource of a picture.</summary>
    public ResourceData ShownBy(Sprite? picture) => session.World.Assets.All<ResourceData>().First(resource => resource.Icon == picture);
}
