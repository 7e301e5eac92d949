/*
 * Stands between the choice screen and the views of one card. The screen calls its methods, which
 * pass on as model events that the views act upon; a press goes the other way, from a view through
 * the model's OnClicked to OnTurretClicked. Initialize gives the card its kind and has to run
 * before Data is used.
 */
namespace Game.UI;

/// <summary>The card of one kind of turret on the choice screen.</summary>
public sealed class TurretBuyButtonController : BaseController<TurretBuyButtonModel, TurretBuyButtonView>
{
    private IPerkBonusProvider _perkBonusProvider = null!;

    public event Action<TurretBuyButtonController>? OnTurretClicked;

    public BaseTurretData Data => model.Data;

    public bool IsAdvertised => model.IsAdvertised;

    /// <summary>
    /// Read anew at each call, so it gives the place at that moment.
    /// </summary>
    public Vector3 GetPosition => Transform.LocalPosition;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    /// <param name="id">Of the build site.</param>
    public void Initialize(int id, BaseTurretData data)
    {
        // Data and site come before the events, because views read them from the model while they
        // handle an event.
        model.SetData(data);
        model.SetID(id);
        model.CallTurretIconSetEvent(data.Icon);
        model.CallProgressBarSetEvent(data);
        // The card shows the power after the perks are applied, worked out afresh at each
        // Initialize, not the plain value in the data.
        model.CallPowerSetEvent(_perkBonusProvider.ModifyTurretPowerByPerks(data.Power));
    }

    public void Appear() => model.CallAppearEvent();

    public void Idle() => model.CallIdleEvent();

    public void CompleteIdle() => model.CallIdleCompleteEvent();

    public void Select() => model.CallSelectEvent();

    /// <summary>Gives the selection up to another button.</summary>
    public void Reselect() => model.CallReselectEvent();

    public void MoveFrom(Vector3 position) => model.CallMoveFromEvent(position);

    public void MoveDefault() => model.CallMoveDefaultEvent();

    public void ToDefault() => model.CallDefaultEvent();

    public void EnableInteraction() => model.CallEnableInteractionEvent();

    public void DisableInteraction() => model.CallDisableInteractionEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnClicked += OnClicked;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnClicked -= OnClicked;
    }

    /// <summary>
    /// Passes the card itself, so that one handler can serve the whole row and still know which
    /// card was pressed.
    /// </summary>
    private void OnClicked() => OnTurretClicked?.Invoke(this);
}

public abstract class TurretBuyButtonView : Initiable<TurretBuyButtonModel>;
