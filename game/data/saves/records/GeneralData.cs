namespace SaveLoadSystem;

[Serializable]
public sealed class GeneralData
{
    private bool _isDiscordClicked;

    /// <summary>The level scene has written its first checkpoint.</summary>
    public bool IsInitialized { get; set; }

    /// <summary>When the game was minimised or closed last; year 1 if never.</summary>
    public DateTime SavedLastTime { get; set; }

    /// <summary>
    /// In older games <see cref="SavedLastTime"/> was the moment of all countdowns. This keeps it for those that have had none of
    /// their own since. In a newer game each has its own, and nobody asks for this.
    /// </summary>
    public DateTime OlderLastTime { get; set; }

    public SerializedVector3 CharacterCheckPoint { get; set; }

    /// <summary>The checkpoint was chosen when there was one in the yard, too. Older ones only tell by which way the player left it last.</summary>
    public bool HasYardCheckPoint { get; set; }

    /// <summary>The power that the character had before the present raid; 0 if there is none.</summary>
    public int RaidPowerValue { get; set; }

    public int CharacterPowerValue { get; set; }

    /// <summary>The number of a companion whose power is still to be added; 0 if there is none.</summary>
    public int AwaitedCompanion { get; set; }

    public int Gems { get; set; }

    /// <summary>The tool's damage has never been multiplied.</summary>
    public bool IsFirstToolMultiply { get; set; } = true;

    public bool IsFirstWeaponMultiply { get; set; } = true;

    /// <summary>In seconds.</summary>
    public int ToolMultiplyLeftDuration { get; set; }

    public int WeaponMultiplyLeftDuration { get; set; }

    public bool IsNoAdsFirstShown { get; set; }

    public bool IsDiscordClicked => _isDiscordClicked;

    public void SetDiscordAsClicked() => _isDiscordClicked = true;

    public void DefaultCheckPoint() => CharacterCheckPoint = default;
}

/// <summary>A place in the world, in the form that save files keep.</summary>
[Serializable]
public record struct SerializedVector3(float x, float y, float z);
