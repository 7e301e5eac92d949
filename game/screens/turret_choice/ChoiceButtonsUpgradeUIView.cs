/*
 * Runs the row of choice buttons through one opening of the screen. OnAppear pops them up in turn
 * and then raises the model's appeared event, which comes back to OnAppeared here to enable
 * presses and start the idling. A press reaches Select, which stores the kind in the model, moves
 * the highlight, shifts the neighbours and raises the event for the fitting apply button.
 * OnDisappear puts the buttons back and forgets the selection, so the next opening starts afresh.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Brings the choice buttons in one after the other, keeps one of them selected, and says which apply button fits it.</summary>
public sealed class ChoiceButtonsUpgradeUIView : UpgradeUIView
{
    [Authored, FillsItself] private readonly List<TurretBuyButtonController> _turretBuyButtons = [];

    private TurretBuyButtonController? _selectedBuyButton;
    private Routine? _delayedIdles;

    /// <summary>The number of choice buttons. Every site has to offer exactly so many kinds.</summary>
    public int Capacity => _turretBuyButtons.Count;

    private static BuyUIBlock Settings => GameConfig.Instance.UI.BuyUI;

    public override void OnSubscribeEvents()
    {
        Model.OnChoiceSet += OnChoiceSet;
        Model.OnAppear += OnAppear;
        Model.OnAppeared += OnAppeared;
        Model.OnDisappear += OnDisappear;
        _turretBuyButtons.ForEach(button => button.OnTurretClicked += Select);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnChoiceSet -= OnChoiceSet;
        Model.OnAppear -= OnAppear;
        Model.OnAppeared -= OnAppeared;
        Model.OnDisappear -= OnDisappear;
        _turretBuyButtons.ForEach(button => button.OnTurretClicked -= Select);
    }

    private void OnChoiceSet(IReadOnlyList<BaseTurretData> kinds)
    {
        // Zip pairs by position and stops at the shorter list, so with too few kinds the last
        // buttons would keep what they showed before.
        foreach (var (button, kind) in _turretBuyButtons.Zip(kinds))
            button.Initialize(Model.ID, kind);
    }

    private void OnAppear() => Run(Stagger(button => button.Appear(), Settings.AppearTurretDelay, then: () =>
    {
        // The listeners run at once, so the buttons already take presses when the tutorial hears
        // of the panel.
        Model.CallAppearedEvent();
        EventHolder<TutorialEvents.OnTurretPanelActivated>.CallEvent(new());
    }));

    private void OnAppeared()
    {
        _turretBuyButtons.ForEach(button => button.EnableInteraction());
        _delayedIdles = Run(Stagger(button => button.Idle(), Settings.IdleDelay));
    }

    /// <summary>The waits grow: one delay after the first button, two after the second, and so on.</summary>
    private IEnumerator<Wait> Stagger(Action<TurretBuyButtonController> begin, float delay, Action? then = null)
    {
        // With a delay of 0.1 s, three buttons begin at 0, 0.1 and 0.3 s, and the final action
        // follows at 0.6 s, after the last button's own wait.
        foreach (var (index, button) in _turretBuyButtons.Index())
        {
            begin(button);
            yield return Wait.RealSeconds((index + 1) * delay);
        }

        then?.Invoke();
    }

    private void Select(TurretBuyButtonController button)
    {
        // Stored before the early return, so a press on the button already selected still writes
        // its kind to the model.
        Model.SetData(button.Data);

        if (button == _selectedBuyButton)
            return;

        var previous = _selectedBuyButton;
        _selectedBuyButton = button;

        // No previous button means the first selection of this opening. The idling has to end
        // before button.Select, because CompleteIdle starts a tween back to the resting scale,
        // which would otherwise replace the growth of the selected button.
        if (previous is null)
            EndIdling();

        previous?.Reselect();
        button.Select();

        if (previous is null)
            EventHolder<TutorialEvents.OnTurretSelected>.CallEvent(new());

        MakeRoomFor(button);
        OfferApplyButton(button);
    }

    private void EndIdling()
    {
        // Stops the stagger too, or buttons whose turn had not yet come would still begin to idle.
        Stop(_delayedIdles);
        _turretBuyButtons.ForEach(button => button.CompleteIdle());
    }

    private void MakeRoomFor(TurretBuyButtonController selected)
    {
        selected.MoveDefault();

        foreach (var other in _turretBuyButtons.Where(button => button != selected))
            other.MoveFrom(selected.GetPosition);
    }

    private void OfferApplyButton(TurretBuyButtonController selected)
    {
        // The advert flag is asked first: a button without it leads to the get event even at the
        // first site, and only an advertised one becomes free there.
        if (!selected.IsAdvertised)
            Model.CallGetButtonEvent();
        else if (Model.ID == TurretBuildData.FirstSiteID)
            Model.CallFreeButtonEvent();
        else
            Model.CallAdvertisedButtonEvent();
    }

    private void OnDisappear()
    {
        // With this cleared, the next selection counts as a first one again, even on the same
        // button.
        _selectedBuyButton = null;
        _turretBuyButtons.ForEach(button => button.ToDefault());
        Model.CallHandTutorialDeactivateEvent();
        _turretBuyButtons.ForEach(button => button.DisableInteraction());
    }
}
