/*
 * Adds the steps of an upgrade to the countdown events of StationEvents. TKind is part of each
 * nested type, so tool and weapon workshops have separate listeners although the code is shared.
 */
namespace Game.Events;

/// <summary>The steps of an upgrade at a workshop.</summary>
public abstract class WorkshopEvents<TKind> : StationEvents<TKind>
{
    public sealed record OnUpgrade;
    public sealed record OnUpgradeEnter;
    public sealed record OnUpgradeApplyClick;
    public sealed record OnEarlyUpgradeApplyClick;
    public sealed record OnProgress;
    public sealed record OnClaimEnter;
    public sealed record OnClaimUpgrade;
    public sealed record OnResultShow;
    public sealed record OnResultComplete;
    public sealed record OnComplete;
    public sealed record OnDowngrade;
}

public abstract class UpgradeToolEvents : WorkshopEvents<ToolUpgrades>;

/// <summary>
/// Only fixes TKind: UpgradeWeaponEvents.OnClaim is StationEvents&lt;WeaponUpgrades&gt;.OnClaim.
/// </summary>
public abstract class UpgradeWeaponEvents : WorkshopEvents<WeaponUpgrades>;
