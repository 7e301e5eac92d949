/*
 * Leads the player from the rescue point to the closing film. Entering the trigger shows the
 * rescue button, its press opens the return screen, and only consent there calls OnLeaveSubmit,
 * which ends the raid in the saved game and pays out the people. After a fade the film plays, and
 * then UnloadCurrentRaid opens the scene to return to.
 */
using Game.Events;
using Game.NPCs;
using Game.UI;

namespace Game.Core;

/// <summary>The rescue point of a raid: the player sees the result, takes the survivors along, and flies home in a closing film.</summary>
public sealed class ResqueController : Component
{
    [Authored] private readonly ResourceCapacity _peopleRescue;
    [Authored, FillsItself] private readonly RaidResqueCanvas _raidRescueCanvas = null!;
    [Authored, FillsItself] private readonly InteractionTrigger interactionTrigger = null!;
    [Authored] private readonly List<Animator> resqueAnimators = [];
    [Authored] private readonly string resquedKey = "Resqued";
    [Authored] private readonly Timeline cutscene = null!;
    [Authored] private readonly SceneObject cutsceneParent = null!;
    [Authored] private readonly List<SceneObject> disableOnResque = [];

    [Inject] private readonly RaidProgressHandler _raidProgressHandler = null!;
    [Inject] private readonly RaidReturnCanvas _returnCanvas = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate()
    {
        _raidRescueCanvas.Deactivate();
        // Answers yes when asked for a source of the people's resource, as long as this component
        // is enabled.
        _listeners = new Listeners().On<LootableEvents.OnSourceCheck>(check => check.Resource == _peopleRescue.Data, check => check.OnChecked(true));
    }

    protected override void OnEnable()
    {
        _listeners.Add();
        interactionTrigger.OnEnter += OnEnter;
        interactionTrigger.OnExit += _raidRescueCanvas.Deactivate;
    }

    protected override void OnDisable()
    {
        _listeners.Remove();
        interactionTrigger.OnEnter -= OnEnter;
        interactionTrigger.OnExit -= _raidRescueCanvas.Deactivate;
    }

    private void OnEnter()
    {
        _raidRescueCanvas.Activate();
        // No unsubscribing is needed: the canvas drops its listeners when it is disabled, so
        // entering again doesn't add a second one.
        _raidRescueCanvas.OnRescuePress += OnRescuePress;
    }

    private void OnRescuePress() => _returnCanvas.InitializeWithPeople(_peopleRescue, OnLeaveSubmit);

    private void OnLeaveSubmit()
    {
        interactionTrigger.DisableTrigger();
        _raidRescueCanvas.Deactivate();
        // Saved and paid before the film, so that quitting during it doesn't lose the reward. The
        // later UnloadCurrentRaid passes no reward, and so doesn't pay twice.
        _raidProgressHandler.FinishCurrentRaid(_peopleRescue);
        PlayerHold.BeginLeaving();
        EventHolder<UIEvents.OnFadeIn>.CallEvent(new(() => Run(PlayClosingFilm())));
    }

    private IEnumerator<Wait> PlayClosingFilm()
    {
        Cinema.ShowBars();
        EventHolder<UIEvents.OnImmediatelyFadeOut>.CallEvent(new());

        foreach (var hidden in disableOnResque)
            hidden.SetActive(false);

        foreach (var survivor in resqueAnimators)
            survivor.Trigger(resquedKey);

        cutsceneParent.SetActive(true);
        cutscene.Play();
        EventHolder<RaidEvents.OnRaidComplete>.CallEvent(new());

        // The wait follows the timeline's own length, so a longer film needs no change here.
        yield return Wait.Seconds((float)cutscene.Duration);
        _raidProgressHandler.UnloadCurrentRaid();
    }
}
