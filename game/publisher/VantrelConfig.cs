namespace Game;

/// <summary>What the publisher has assigned to this game. The values are in <c>data/publisher.json</c>.</summary>
[Authored]
public sealed class VantrelConfig : Asset
{
    public const string INT_PLACEMENT = "int_placement";
    public const string REW_PLACEMENT = "rew_placement";
    public const string INT_TIMER = "int_timer";
    public const string REW_REVIVE = "rew_revive";
    public const string REW_RVO_TURRET = "rew_rvo_turret";
    public const string REW_SKIP_TOOL_UPGRADE = "rew_skip_tool_upgrade";
    public const string REW_SKIP_TURRET_BUILD = "rew_skip_turret_build";
    public const string REW_SKIP_WEAPON_UPGRADE = "rew_skip_weapon_upgrade";
    public const string HTM_JHVE_MFNOK = "htm_jhve_mfnok";
    public const string REW_TOOL_MULTIPLIER = "rew_tool_multiplier";
    public const string REW_WEAPON_MULTIPLIER = "rew_weapon_multiplier";
    public const string REW_NPC_RECOVERY = "rew_npc_recovery";
    public const string REW_NPC_UPGRADE = "rew_npc_upgrade";
    public const string REW_SHELTER_BUILD = "rew_shelter_build";
    public const string REW_SWITCH_SKILL = "rew_switch_skill";

    public const string ServiceVariable = "LAST_YARD_SERVICE";
    public const string TokenVariable = "LAST_YARD_TOKEN";

    [Authored] private readonly string _service = "";
    [Authored] private readonly string _appToken = "";

    public static VantrelConfig Instance => GameStatics.World.Assets.Get<VantrelConfig>("publisher");

    public static string gameId => Instance.GameId;

    /// <summary>Address of the configuration and time service, without a closing slash. Empty if there is none.</summary>
    public static string Service => Overridden(ServiceVariable, Instance._service).TrimEnd('/');

    /// <summary>A secret: it goes to <see cref="Service"/> and to the host application, and into no log or file.</summary>
    internal static string appToken => Overridden(TokenVariable, Instance._appToken);

    internal static Dictionary<string, string> Authorization => new() { ["Authorization"] = $"Bearer {appToken}" };

    public string GameId { get; init; } = "";

    public string BundleId { get; init; } = "";

    public string MediationKey { get; init; } = "";

    public string ScreeningKey { get; init; } = "";

    /// <summary>Used where the publisher's texts name no address.</summary>
    public string TermsOfUseLink { get; init; } = "";

    /// <inheritdoc cref="TermsOfUseLink"/>
    public string PrivacyPolicyLink { get; init; } = "";

    private static string Overridden(string variable, string setting) =>
        GameStatics.World.Options.Variable(variable)?.Trim() is { Length: > 0 } value ? value : setting;
}
