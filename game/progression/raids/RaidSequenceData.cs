namespace Game.Core;

/// <summary>The order in which raids are played. After the last one it begins again.</summary>
public sealed class RaidSequenceData : Asset, IChecked
{
    [Authored] private readonly List<RaidData> raidSequence = [];

    /// <summary>The first raid, if the last one's id is empty or unknown.</summary>
    public RaidData GetNextRaidData(string lastRaidDataID) =>
        raidSequence[(raidSequence.FindIndex(raid => raid.RaidUniqueID == lastRaidDataID) + 1) % raidSequence.Count];

    public bool IsRaidScene(SceneData scene) => raidSequence.Exists(raid => raid.raidSceneData == scene);

    void IChecked.Check(ContentCheck check) => check.That(raidSequence.Count > 0, nameof(raidSequence), "has to list at least one raid.");
}

/// <summary>A short mission in a place of its own.</summary>
public sealed class RaidData : Asset
{
    /// <summary>Saved games know the raid by this name. Never change it.</summary>
    [Authored]
    public string RaidUniqueID { get; private set; } = "";

    [Authored]
    public SceneData raidSceneData { get; private set; } = null!;
}
