using Game.Shelter;

namespace Game.Core;

/// <summary>Dresses those who wait for rescue unlike those who were rescued before them, and who live at home by now.</summary>
public sealed class SurvivorClothes : Component
{
    [Authored] private readonly List<ModelRenderer> _survivors = [];
    [Authored] private readonly ResourceData _people = null!;

    /// <summary>For the second rescue and so on; the last one also serves all further ones. The first survivors stay as they are.</summary>
    [Authored] private readonly List<Material> _later = [];

    [Inject] private readonly RaidController _raid = null!;

    protected override void OnStart()
    {
        // Each level of the shelter has taken in those of one rescue. Others may wait for the next.
        var areOthersWaiting = _raid.GetResult(people: default).Exists(goal => goal.Resource == _people && goal.Progress > 0);
        var rescues = ShelterSaveHandler.GetCurrentLevelIndex() + (areOthersWaiting ? 1 : 0);

        if (rescues > 0)
            _survivors.ForEach(survivor => survivor.Materials = [_later[Math.Min(rescues, _later.Count) - 1]]);
    }
}
