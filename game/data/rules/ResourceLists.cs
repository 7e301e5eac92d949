namespace Game.Data;

/// <summary>Refuses a resource that the list of all resources leaves out: the wallet would lose whatever it gets of it.</summary>
internal sealed class ResourceLists : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var list in content.Assets<ResourcesDataConfig>())
        {
            foreach (var missing in content.Assets<ResourceData>().Except(list.Resources))
                check.Report(list, nameof(list.Resources), $"lacks {missing.Name}, so it has no counter, and saved games lose it. Add it.");
        }
    }
}
