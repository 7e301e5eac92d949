namespace SaveLoadSystem;

[Serializable]
public sealed class ProgressData
{
    /// <summary>Place of the present scene in the build list, as long as <see cref="CurrentScene"/> is empty.</summary>
    public int Level { get; set; } = 1;

    public string LastScene { get; set; } = "";

    public string CurrentScene { get; set; } = "";
}

[Serializable]
public sealed class TaskSaveData
{
    public int TaskIndex { get; set => field = Math.Max(value, 0); }

    public int TaskProgress { get; set; }

    public int RaidTaskIndex { get; set => field = Math.Max(value, 0); }

    public int RaidTaskProgress { get; set; }

    /// <summary>How many tasks were done in the places that the player has left for good.</summary>
    public int SceneTransitionTaskIndex { get; set; }

    public void SetSceneTranstionTaskIndex()
    {
        SceneTransitionTaskIndex += TaskIndex;
        TaskIndex = 0;
    }
}

[Serializable]
public sealed class RaidsData
{
    public string lastRaidUniqueID { get; set; } = "";
}
