namespace Game.Entity;

/// <summary>The events that change the look of a turret's preview.</summary>
public sealed class PreviewObjectModel : BaseModel
{
    public event Action? OnLazerAppear;
    public event Action? OnLazerDisappear;
    public event Action<Vector3>? OnRotateToDirection;
    public event Action? OnBuildingModeSet;
    public event Action? OnUpgradeModeSet;
    public event Action? OnClaim;

    /// <summary>The claim's clip has ended.</summary>
    public event Action? OnClaimed;

    /// <summary>The preview keeps its own direction, however the site is turned.</summary>
    [Authored]
    public bool IsOrientationBlock { get; set; }

    public void CallLazerAppearEvent() => OnLazerAppear?.Invoke();

    public void CallLazerDisappearEvent() => OnLazerDisappear?.Invoke();

    public void CallRotateToDirectionEvent(Vector3 direction) => OnRotateToDirection?.Invoke(direction);

    public void CallBuildingModeSetEvent() => OnBuildingModeSet?.Invoke();

    public void CallUpgradeModeSetEvent() => OnUpgradeModeSet?.Invoke();

    public void CallClaimEvent() => OnClaim?.Invoke();

    public void CallClaimedEvent() => OnClaimed?.Invoke();
}
