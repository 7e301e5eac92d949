namespace Game.Data;

/// <summary>Saved games know the objects of a scene by their numbers, so each has one, and no two of a kind share it.</summary>
internal sealed class SavedObjects : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var scene in content.Scenes.Keys)
        {
            foreach (var same in content.In<IIDSettable>(scene).GroupBy(saved => (Kind: KindOf(saved), Number: saved.GetID())))
            {
                if (same.Key.Number == 0)
                    check.Report($"{scene}: {same.First()} has no number to be saved by. End its name with one, as in \"tree 101\".");
                else if (same.Skip(1).FirstOrDefault() is { } second)
                    check.Report($"{scene}: {second} has the number of {same.First()}. Saved games would mix them up: choose another one.");
            }
        }
    }

    private static string KindOf(IIDSettable saved) => saved switch
    {
        IPickUpID => "pick-up",
        LootableController or LootableAddressableLoader => "lootable",
        _ => saved.GetType().Name,
    };
}
