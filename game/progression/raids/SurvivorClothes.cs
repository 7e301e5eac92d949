using Game.Shelter;

namespace Game.Core;

/// <summary>Tells the survivors of a raid from those of the raids before, who live in the shelter by now.</summary>
public sealed class SurvivorClothes : Component
{
    /// <summary>One for each level that the shelter has grown; the last one also serves further levels.</summary>
    [Authored] private readonly List<Material> _later = [];

    protected override void OnCreate()
    {
        var level = Math.Min(ShelterSaveHandler.GetCurrentLevelIndex(), _later.Count);

        if (level > 0)
            Get<ModelRenderer>()!.Materials = [_later[level - 1]];
    }
}
