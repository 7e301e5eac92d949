namespace Game.Entity;

/// <summary>Refuses two groups of guards with one number: each would take the other's dead for its own.</summary>
internal sealed class GuardGroupNumbers : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var scene in content.Scenes.Keys)
        {
            foreach (var same in content.In<EnemyGroupSpawner>(scene).GroupBy(group => group.SaveKey))
            {
                foreach (var later in same.Skip(1))
                    check.Report(later, "Id", $"is also that of {same.First().Object.Name}. Saved games would mix up their dead: choose another one.");
            }
        }
    }
}
