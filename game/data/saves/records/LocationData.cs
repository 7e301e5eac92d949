// What has changed in the place where the player is. Numbers are the ids of the scene's objects.
namespace SaveLoadSystem
{
    [Serializable]
    public sealed class LootablesData
    {
        public Dictionary<uint, Game.LootablesSaveData> SavedLootables { get; set; } = [];
    }

    [Serializable]
    public sealed class PickUpSaveData
    {
        public HashSet<uint> IDs { get; set; } = [];
    }

    [Serializable]
    public sealed class ObserversSaveData
    {
        public HashSet<uint> IDs { get; set; } = [];
    }

    [Serializable]
    public sealed class RepairableSaveData
    {
        /// <summary>What is still to be paid for each repair that has begun.</summary>
        public Dictionary<uint, List<ResourceLeftSaveData>> RepairableProgression { get; set; } = [];
    }

    /// <summary>How much of a resource is still to be paid.</summary>
    [Serializable]
    public sealed class ResourceLeftSaveData(int id, int count)
    {
        public int ID { get; private set; } = id;

        public int Count { get; private set; } = count;

        public void SetCount(int count) => Count = count;
    }

    [Serializable]
    public sealed class TerritorySaveData
    {
        public int TerritoryIndex { get; set => field = Math.Max(value, 0); }

        public int WaveIndex { get; set => field = Math.Max(value, 0); }
    }

    [Serializable]
    public sealed class MotoSaveData
    {
        /// <summary>How many events of its route the vehicle has behind it.</summary>
        public int ProgressIndex { get; set => field = Math.Max(value, 0); }
    }
}

namespace Game
{
    [Serializable]
    public sealed class LootablesSaveData(uint id, int health)
    {
        public uint ID { get; set; } = id;

        public int Health { get; set; } = health;
    }
}
