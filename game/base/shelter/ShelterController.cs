/*
 * Drives one upgrade at a time from the level index and payments that ShelterSaveHandler keeps. On
 * start it restores the saved stage, then offers the next level once the lootables have settled.
 * Entering the tile opens the panel of the present stage: paying, building or claiming. Full
 * payment offers the start, the start creates a countdown, its end offers the claim, and the claim
 * raises the level and offers the one after it. Panels are reached through events, and their
 * clicks come back through the delegates that those events carry.
 */
using Game.Events;
using static Game.Shelter.ShelterEvents.ShelterUpgrade.UI;

namespace Game.Shelter;

/// <summary>A level's buildings, and the ground that has to be cleared for them. The first level needs none.</summary>
[Authored]
public sealed class ShelterLevel
{
    public required ShelterLevelPreset Preset { get; set; }

    public CleanableZone? CleanableZone { get; set; }
}

/// <summary>
/// Raises the shelter level by level. Once the next level's ground is clear, the tile appears before it; there the player
/// pays resource by resource, starts the build, waits or skips, and claims.
/// </summary>
public sealed class ShelterController : Component, IInstaller
{
    /// <summary>The tile: its object is moved from level to level, and hidden while there is nothing to build.</summary>
    [Authored] private readonly InteractionTrigger upgradeTrigger = null!;
    [Authored] private readonly Transform upgradeUIAnchor = null!;
    [Authored] private readonly ShelterLevelContainer _levelContainer = null!;

    /// <summary>The buildings of each level in the container, in its order.</summary>
    [Authored] private readonly List<ShelterLevel> levelsData = [];

    /// <summary>Dust and noise, switched on while the timer runs.</summary>
    [Authored] private readonly SceneObject _atWork = null!;

    private Listeners _listeners = null!;
    /// <summary>
    /// Set while a build is being timed, and null otherwise. The tile reads it to choose between
    /// the timer and the payment panel.
    /// </summary>
    private ShelterCountdown? _countdown;

    /// <param name="rectPosition">Where the paid icons fly.</param>
    public delegate void OnPaymentDelegate(ResourceData resource, Vector3 rectPosition);

    public delegate void OnStartBuildingDelegate();

    public delegate void OnSkipBuildingDelegate();

    public delegate void OnClaimDelegate();

    public static bool IsBuildingNow => ShelterSaveHandler.IsBuildingNow();

    public static bool IsCompleteBuilding => ShelterSaveHandler.IsCompleteBuilding();

    public static List<ResourceCapacity> SpendResources => ShelterSaveHandler.GetSpendResources();

    public bool IsCharacterInside { get; private set; }

    public ShelterLevelContainer ShelterLevelContainer => _levelContainer;

    public ShelterLevelData? CurrentLevelData => _levelContainer.GetLevelUpgrade(Level);

    /// <summary>Null after the last level, like all that follows from it.</summary>
    public ShelterLevelData? NextLevelData => _levelContainer.GetLevelUpgrade(Level + 1);

    public ShelterLevel? CurrentLevelPreset => levelsData.ElementAtOrDefault(Level);

    public ShelterLevel? NextLevelPreset => levelsData.ElementAtOrDefault(Level + 1);

    public List<ResourceCapacity>? NeedResources => NextLevelData?.OpenResources;

    public List<ResourceCapacity>? LeftResources => NeedResources is { } price ? ShelterSaveHandler.GetLeftResources(price) : null;

    private static int Level => ShelterSaveHandler.GetCurrentLevelIndex();

    /// <summary>
    /// Only an empty list matches. After the last level LeftResources is null, which doesn't count
    /// as paid.
    /// </summary>
    private bool IsPaid => LeftResources is [];

    public void InstallBindings(Container container) => container.Bind<ShelterController>().To(this);

    protected override void OnCreate()
    {
        // The tile stays hidden until the saves are read and the ground is checked;
        // ActivateBuilding brings it back.
        DeactivateBuilding();

        // The shelter check also holds for levels already passed: at index 3, a task that asks for
        // index 2 gets true.
        _listeners = new Listeners()
            .On<ResourceEvents.OnResourcesWereAdded>(_ => OnWalletChanged())
            .On<ResourceEvents.OnResourcesWereRemoved>(_ => OnWalletChanged())
            .On<TaskEvents.Progression.OnShelterBuildedCheck>(check => check.OnCallback?.Invoke(Level >= _levelContainer.GetLevelIndex(check.ShelterLevel)));
    }

    protected override void OnEnable()
    {
        _listeners.Add();
        upgradeTrigger.OnEnter += InteractionTrigger_OnEnter;
        upgradeTrigger.OnExit += InteractionTrigger_OnExit;
    }

    protected override void OnStart()
    {
        HandleSaves();
        Run(AwaitLootables());
    }

    protected override void OnDisable()
    {
        _listeners.Remove();
        upgradeTrigger.OnEnter -= InteractionTrigger_OnEnter;
        upgradeTrigger.OnExit -= InteractionTrigger_OnExit;
    }

    /// <summary>
    /// A countdown that outlived this component could still call OnTimerComplete on it.
    /// </summary>
    protected override void OnDestroy() => _countdown?.Timer.KillTimer();

    private static void Raise<T>(T payload) where T : class => EventHolder<T>.CallEvent(payload);

    private IEnumerator<Wait> AwaitLootables()
    {
        // Lootables learn their saved health at the end of their first frame, and count as broken until then.
        yield return Wait.EndOfFrame;
        // The extra frame lets the lootables finish their own end-of-frame work, in whatever order
        // it runs, before the zone is asked whether it is clean.
        yield return Wait.NextFrame;
        OfferNextLevel();
    }

    private void HandleSaves()
    {
        // Level is an index from 0, so at Level 2 the first three entries are shown as built.
        foreach (var built in levelsData.Take(Level + 1))
            built.Preset.ActivateAsBuilded();

        if (NextLevelData is not { } next)
            return;

        Raise(new SetUIAnchor(upgradeUIAnchor));

        if (IsCompleteBuilding)
        {
            // OnTimerComplete sends its events to the timer panel, so the panel is opened first,
            // as Build does in a normal run.
            Raise(new TimerBuildingUI.OnShowUI(next, OnSkipBuildingClick));
            OnTimerComplete();
        }
        else if (IsBuildingNow)
        {
            Build(next, ShelterSaveHandler.GetLeftTime());
        }
    }

    private void OfferNextLevel()
    {
        DeactivateBuilding();

        // After the last level there is nothing to offer, and the tile remains hidden.
        if (NextLevelPreset is not { } next)
            return;

        upgradeTrigger.Transform.SetPose(next.Preset.TileUpgrade.Position, next.Preset.TileUpgrade.Rotation);

        // A level without a zone, or with a clean one, is offered at once. Otherwise the zone
        // calls back when its last lootable breaks, and then drops the subscription itself.
        if (next.CleanableZone is { IsZoneClean: false } ground)
            ground.OnZoneCleaned += ActivateBuilding;
        else
            ActivateBuilding();
    }

    private void ActivateBuilding()
    {
        upgradeTrigger.Activate();
        NextLevelPreset?.Preset.ActivatePreviewProcess();
    }

    // A trigger that is switched off reports no exit, and notices the player anew when it comes back.
    private void DeactivateBuilding()
    {
        upgradeTrigger.Deactivate();
        IsCharacterInside = false;
    }

    private void InteractionTrigger_OnEnter()
    {
        IsCharacterInside = true;

        if (NextLevelData is not { } next)
            return;

        if (IsCompleteBuilding)
        {
            Raise(new ClaimUI.OnShowUI(next, OnClaimClick));
        }
        else if (_countdown is not null)
        {
            Raise(new TimerBuildingUI.OnShowUI(next, OnSkipBuildingClick));
            Raise(new TimerBuildingUI.OnShowSkipUI(_countdown.Timer));
        }
        else
        {
            Raise(new SetUIAnchor(upgradeUIAnchor));
            Raise(new ResourceUI.OnShowUI(next.OpenResources, SpendResources, OnPayment));
            // A player who paid in full but left without starting gets the button again here,
            // since no further payment would bring it up.
            OfferStartIfPaid();
        }
    }

    private void InteractionTrigger_OnExit()
    {
        IsCharacterInside = false;

        if (IsBuildingNow)
        {
            Raise(new StartBuildingUI.OnHideUI());
            // Only the skip part closes when the player leaves during a build. The timer panel
            // itself is hidden at the claim.
            Raise(new TimerBuildingUI.OnHideSkipUI());
        }
        else if (IsCompleteBuilding)
        {
            Raise(new ClaimUI.OnHideUI());
        }
        else
        {
            Raise(new ResourceUI.OnHideUI());
        }
    }

    private void OnWalletChanged()
    {
        if (IsCharacterInside)
            Raise(new ResourceUI.OnUpdateUI(NeedResources, SpendResources));
    }

    private void OnPayment(ResourceData resource, Vector3 rectPosition)
    {
        // Turns away a resource that the next level doesn't ask for, and any payment after the
        // last level.
        if (NextLevelData?.GetNeedResource(resource) is not { Data: not null } need)
            return;

        // With 20 left to pay and 50 in the wallet, 20 are paid; with 5 in the wallet, 5 are paid
        // and the price stays open.
        var amount = Math.Min(ResourcesSaveHandler.GetResourceCount(resource), ShelterSaveHandler.GetLeftResource(need.Capacity, resource));

        // In this order: the wallet writes the save for both.
        ShelterSaveHandler.AddResource(resource, amount);
        ResourcesSaveHandler.RemoveResource(resource, amount);

        Raise(new ResourceUI.OnUpdateUI(NeedResources, SpendResources));
        Raise(new ResourceEvents.OnResourceRoundPay(resource, rectPosition, amount));
        OfferStartIfPaid();
    }

    private void OfferStartIfPaid()
    {
        if (IsPaid)
            Raise(new StartBuildingUI.OnShowUI(OnStartBuildingClick));
    }

    private void OnStartBuildingClick()
    {
        // A second press during a build would replace the running countdown with a fresh one.
        if (NextLevelData is not { } next || IsBuildingNow)
            return;

        Raise(new ResourceUI.OnHideUI());
        Raise(new StartBuildingUI.OnHideUI());
        var countdown = Build(next, next.BuildTime);
        // Only a new build is saved here; HandleSaves resumes one that is in the save already.
        countdown.Save();

        // The button can still be pressed while its panel fades behind a player who has left.
        if (IsCharacterInside)
            Raise(new TimerBuildingUI.OnShowSkipUI(countdown.Timer));
    }

    private ShelterCountdown Build(ShelterLevelData level, TimeDuration left)
    {
        // The countdown takes the full build time as well as the rest in whole seconds: a build of
        // 10 minutes resumed with 4 left gets 10 minutes and 240. A new build passes its full time
        // for both.
        var countdown = _countdown = new ShelterCountdown(World, level.BuildTime.ToTimeSpan(), (int)left.ToTimeSpan().TotalSeconds, OnTimerComplete);
        NextLevelPreset?.Preset.ActivateUpgradeProcess();
        _atWork.SetActive(true);
        Raise(new TimerBuildingUI.OnShowUI(level, OnSkipBuildingClick));
        Raise(new TimerBuildingUI.OnInitializeTimer(countdown.Timer));
        return countdown;
    }

    /// <summary>
    /// A late press, after the countdown has ended, finds null and does nothing.
    /// </summary>
    private void OnSkipBuildingClick() => _countdown?.Skip();

    private void OnTimerComplete()
    {
        // From here on, entering the tile no longer leads to the timer panel.
        _countdown = null;
        _atWork.SetActive(false);
        Raise(new TimerBuildingUI.OnHideSkipUI());
        Raise(new TimerBuildingUI.OnComplete());
        // NextLevelData can't be null here: a build begins only when there is a next level, and
        // the index doesn't rise before the claim. The claim is offered wherever the player
        // stands.
        Raise(new ClaimUI.OnShowUI(NextLevelData!, OnClaimClick));
    }

    private void OnClaimClick()
    {
        // Keeps a second press from raising the level again, provided that ClaimBuilding has ended
        // the completed state.
        if (NextLevelData is not { } finished || !IsCompleteBuilding)
            return;

        Raise(new TimerBuildingUI.OnHideUI());
        Raise(new ClaimUI.OnHideUI());
        ShelterSaveHandler.ClaimBuilding();
        // The current and next properties shift with the index. When it goes from 1 to 2,
        // CurrentLevelPreset becomes the level just built, and OfferNextLevel moves the tile to
        // index 3. That is why the finished level's data was read above.
        ShelterSaveHandler.NextLevel();
        CurrentLevelPreset?.Preset.ActivateBuildProcess();
        OfferNextLevel();
        // Raised last, so that a listener that asks for the shelter's level in return is answered
        // with the new one.
        Raise(new TaskEvents.Task.OnShelterBuilded(finished));
    }
}
