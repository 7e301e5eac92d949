using PreferenceRecords = Core.Infrastructure.Saves.SaveLoadSystem;

namespace Game.Entity;

/// <summary>
/// A group that guards a spot of the map. A killed guard stays dead for good, so each spawner needs a number of its own, and
/// each guard a place of its own. New guards go to the end of the list: saves know the dead by their places in it.
/// </summary>
public sealed class EnemyGroupSpawner : GuardSpawner, IChecked
{
    private const string _saveKey = "EnemyGroupSpawner_";

    [Authored] private readonly int _id;

    private SpawnerSaveData _saveData = new();

    public string SaveKey => $"{_saveKey}{_id}";

    void IChecked.Check(ContentCheck check) => check.That(
        _requests.DistinctBy(request => request.TargetPoint).Count() == _requests.Count, nameof(_requests),
        "name a place twice. Saves know a dead guard by its place, so the second one would come back with every start.");

    protected override void OnStart()
    {
        _saveData = PreferenceRecords.Load<SpawnerSaveData>(SaveKey);

        for (var i = 0; i < _requests.Count; i++)
        {
            if (!_saveData.KilledIndexes.Contains(i))
                Request(_requests[i], OnInitSpawn);
        }
    }

    protected override void OnKilled(SpawnedEnemy guard)
    {
        var index = _requests.FindIndex(request => request.TargetPoint == guard.TargetPoint);

        if (index < 0 || _saveData.KilledIndexes.Contains(index))
            return;

        _saveData.KilledIndexes.Add(index);
        PreferenceRecords.Save(SaveKey, _saveData);
    }

    internal sealed class SpawnerSaveData
    {
        private readonly List<int> _killedIndexes = [];

        public List<int> KilledIndexes => _killedIndexes;
    }
}
