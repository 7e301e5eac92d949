/*
 * Keeps one saved flag that decides whether the landing is still for sale or already done.
 * Creation reads it and either arms the trigger or applies the landed scene at once. Entering the
 * trigger opens the price panel, whose button runs Land; that takes the payment, saves it, and
 * passes PlayFilm to the fade as its callback. PlayFilm rearranges the scene and starts the
 * cutscene, and OnFilmOver ends the watching and announces the landing.
 */
using Game.Events;
using Game.NPCs;

namespace Game.ShelterHelicopter;

/// <summary>Lands the helicopter for a single payment. From then on the motorbike and the vaccine are put away, and the companions wait beside it.</summary>
/// <remarks>It is created after the things that it puts away.</remarks>
[Priority(1)]
public sealed class ShelterHelicopter : Component
{
    private const string LandedKey = "IsShelterLand";

    /// <summary>The figures of the companions, and all else that is there only after the landing.</summary>
    [Authored] private readonly SceneObject _npcs = null!;
    [Authored] private readonly SceneObject _helicopter = null!;
    [Authored] private readonly ResourceCapacity _resources;
    [Authored] private readonly InteractionTrigger _interactionTrigger = null!;
    [Authored] private readonly LandHelicopterUI _landHelicopterUI = null!;

    [Inject] private readonly IMainEnemyTarget _enemyTarget = null!;
    [Inject] private readonly NPCSceneManager _npcManager = null!;
    [Inject] private readonly VaccineController _vaccine = null!;
    [Inject] private readonly CutsceneManager _cutsceneManager = null!;
    [Inject] private readonly CharacterController _character = null!;

    private Listeners _listeners = null!;
    private bool _isLanded;

    public ResourceCapacity Price => _resources;

    protected override void OnCreate()
    {
        // Both handlers read _isLanded when the question comes, so they may be registered before
        // it is loaded. After the landing the filter drops price checks, and their callback is not
        // called.
        _listeners = new Listeners()
            .On<TaskEvents.Progression.OnHelicopterLandCheck>(check => check.OnCallback?.Invoke(_isLanded))
            .On<TaskEvents.Progression.OnLandingPriceCheck>(_ => !_isLanded, check => check.OnCallback(_resources));

        _isLanded = World.Preferences.GetInt(LandedKey) > 0;
        _landHelicopterUI.Deactivate();

        if (_isLanded)
            LandingComplete();
        else
            AwaitLanding();
    }

    protected override void OnEnable()
    {
        _listeners.Add();
        _interactionTrigger.OnEnter += ShowPrice;
        _interactionTrigger.OnExit += _landHelicopterUI.Deactivate;
        _landHelicopterUI.OnLandPressed += Land;
    }

    protected override void OnDisable()
    {
        _listeners.Remove();
        _interactionTrigger.OnEnter -= ShowPrice;
        _interactionTrigger.OnExit -= _landHelicopterUI.Deactivate;
        _landHelicopterUI.OnLandPressed -= Land;
    }

    private void AwaitLanding()
    {
        _helicopter.SetActive(false);
        _npcs.SetActive(false);
        _interactionTrigger.Activate();
    }

    /// <summary>
    /// Shared by a landing restored at creation and by PlayFilm. It leaves _helicopter alone, which
    /// is why PlayFilm has to show what AwaitLanding hid.
    /// </summary>
    private void LandingComplete()
    {
        _interactionTrigger.Deactivate();
        _enemyTarget.Deactivate();
        _npcManager.DeactivateAllNPCs();
        _vaccine.Deacitvate();
        _npcs.SetActive(true);
    }

    private void ShowPrice() => _landHelicopterUI.Initialize(_resources);

    private void Land()
    {
        // Too small a wallet costs nothing and leaves the panel open; the search event lets a
        // listener such as ShelterResourceSource show where the resource is found.
        if (!ResourcesSaveHandler.IsResourceEnough(_resources))
        {
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(_resources.Data, IgnoreLevel: false));
            return;
        }

        _isLanded = true;

        // The wallet is saved at once, so the landing has to be, too.
        ResourcesSaveHandler.RemoveResource(_resources.Data, _resources.Capacity);
        World.Preferences.SetInt(LandedKey, 1);
        World.Preferences.Flush();

        // Land does not ask _isLanded, so the panel must go before another press could pay again.
        _landHelicopterUI.Deactivate();
        _character.IsWatching = true;
        PlayerHold.Begin();
        EventHolder<UIEvents.OnFadeIn>.CallEvent(new(PlayFilm));
    }

    private void PlayFilm()
    {
        LandingComplete();
        _helicopter.SetActive(true);
        Cinema.ShowBars();
        EventHolder<UIEvents.OnImmediatelyFadeOut>.CallEvent(new());

        // A null result means that no film will call back, so the ending runs here; otherwise the
        // character would stay in IsWatching.
        if (_cutsceneManager.Initialize(CutsceneType.HelicopterLanding, OnFilmOver, isMusicMuted: false) is null)
            OnFilmOver();
    }

    private void OnFilmOver()
    {
        _character.IsWatching = false;
        Cinema.Leave();
        EventHolder<TaskEvents.Task.OnHelicopterLanded>.CallEvent(new());
    }
}
