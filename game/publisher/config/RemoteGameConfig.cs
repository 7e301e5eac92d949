namespace Game;

/// <summary>
/// What the publisher may tune without a new release. Read it at the moment of a decision: it is replaced as a whole when
/// newer values arrive. Whatever is not sent keeps the value below. Times are seconds unless their type says more.
/// </summary>
public sealed record RemoteGameConfig
{
    public string AppOpenAdUnitId { get; init; } = "";

    public bool AppOpenAdsEnabled { get; init; }

    public bool AppOpenAdsOnPauseEnabled { get; init; }

    public int AppOpenAdsOnPauseDelay { get; init; }

    public bool AppOpenAdsAfterInterstitial { get; init; }

    public int ToolMultiplierShowDelay { get; init; } = 60;

    public int ToolMultiplyEffectDuration { get; init; } = 180;

    public int ToolMultiplyValue { get; init; } = 2;

    public int WeaponMultiplierShowDelay { get; init; } = 3;

    public int WeaponMultiplyEffectDuration { get; init; } = 180;

    public int WeaponMultiplyValue { get; init; } = 2;

    /// <summary>From the start of a level.</summary>
    public float ShowBannerDelay { get; init; } = 3;

    /// <summary>A timer with no more left is skipped for free.</summary>
    public int MaxFreeSkipSeconds { get; init; } = 120;

    /// <summary>What an advert takes off a timer.</summary>
    public TimeSpan TimeSkip { get; init; } = TimeSpan.FromMinutes(15);

    public int InterTimerDuration { get; init; } = 5;

    public int FirstInterTimerDelay { get; init; } = 180;

    public int InterAfterInterDelay { get; init; } = 120;

    public int InterAfterRewardDelay { get; init; } = 180;

    public int GemsPerMinute { get; init; } = 2;

    public bool IsGemsAvailable { get; init; } = true;

    /// <summary>The number of a task, like all the levels below.</summary>
    public int GemsShowAfterLevel { get; init; } = 29;

    public int GemsPerLevelSwitch { get; init; } = 30;

    public int GemPerInterstitialLevel { get; init; } = 1;

    public string? DiscordLink { get; init; }

    public bool IsNoAdsAfterFirstInter { get; init; }

    public bool IsNoAdsAfterInterOneTimePerSession { get; init; } = true;

    public int NoAdsAsOfferShowAfterLevel { get; init; } = 24;

    public int ShopIconShowAfterLevel { get; init; } = 29;

    public bool IsNPCAvailable { get; init; } = true;

    public bool IsLevelUpSystemAvailable { get; init; } = true;

    // New values for content, as JSON; one text for each section.
    public string? ToolUpgrade { get; init; }

    public string? WeaponUpgrade { get; init; }

    public string? TurretBuilds { get; init; }

    public string? TurretUpgrades { get; init; }

    public string? Crafts { get; init; }

    public string? Waves { get; init; }

    public string? NPC { get; init; }

    public string? BallisticTurrets { get; init; }

    public string? BoostTurrets { get; init; }

    public string? ColtTurrets { get; init; }

    public string? FlamethrowerTurrets { get; init; }

    public string? FreezerTurrets { get; init; }

    public string? FrostAroundTurrets { get; init; }

    public string? LazerTurrets { get; init; }

    public string? TeslaTurrets { get; init; }

    /// <summary>Off, the game speaks English and offers no choice.</summary>
    public bool IsLocalizationEnabled { get; init; }

    public bool AutoSaveIndicatorEnabled { get; init; }

    public IReadOnlyList<string>? OfferwallProgressionData { get; init; }
}
