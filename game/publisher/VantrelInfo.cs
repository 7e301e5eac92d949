/*
 * Gathers facts from the identity, the configuration and the remote configuration without keeping
 * copies. Each property asks its source when read, so the answer can change during a run.
 */
namespace Game;

/// <summary>A read-only view of the player's identity at the publisher.</summary>
public sealed class VantrelInfo
{
    public string gameId => VantrelConfig.gameId;

    public string deviceId => VantrelManager.Identity.deviceId;

    public string deviceIDFA => VantrelManager.Identity.deviceIDFA;

    public string sessionId => VantrelManager.Identity.sessionId;

    public string deviceOS => VantrelManager.Identity.deviceOS;

    public string deviceModel => VantrelManager.Identity.device;

    public string gameVersion => VantrelManager.appVersion;

    public string country => VantrelRemoteConfig.country;

    public string countryCode => VantrelRemoteConfig.countryCode;

    /// <summary>
    /// Empty if the remote configuration names no version, so callers needn't check for null.
    /// </summary>
    public string liveVersion => VantrelRemoteConfig.gameSettings.live_version ?? "";
}
