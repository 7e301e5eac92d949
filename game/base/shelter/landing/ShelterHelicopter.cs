using Game.Events;
using Game.NPCs;
using Game.Shelter;

namespace Game.ShelterHelicopter;

/// <summary>Lands the helicopter for a single payment. From then on the motorbike and the vaccine are put away, and the companions wait beside it.</summary>
/// <remarks>It is created after the things that it puts away.</remarks>
[Priority(1)]
public sealed class ShelterHelicopter : Component
{
    private const string LandedKey = "IsShelterLand";
    private const float DescentSeconds = 1;

    private static readonly Vector3 _descent = new(0, 8, 0);

    /// <summary>The figures of the companions, and all else that is there only after the landing.</summary>
    [Authored] private readonly SceneObject _npcs = null!;
    [Authored] private readonly Transform _helicopter = null!;
    [Authored] private readonly AudioSource _rotors = null!;
    [Authored] private readonly ParticleSystem _fxOnAppear = null!;
    [Authored] private readonly ResourceCapacity _resources;
    [Authored] private readonly InteractionTrigger _interactionTrigger = null!;
    [Authored] private readonly LandHelicopterUI _landHelicopterUI = null!;

    [Inject] private readonly IMainEnemyTarget _enemyTarget = null!;
    [Inject] private readonly NPCSceneManager _npcManager = null!;
    [Inject] private readonly VaccineController _vaccine = null!;

    private Listeners _listeners = null!;
    private bool _isLanded;
    private bool _isAwaitingCamera;

    public ResourceCapacity Price => _resources;

    protected override void OnCreate()
    {
        _listeners = new Listeners()
            .On<TaskEvents.Progression.OnHelicopterLandCheck>(check => check.OnCallback?.Invoke(_isLanded))
            .On<CameraEvents.OnTaskTargetObserving>(_ => _isAwaitingCamera, _ => RevealHelicopter());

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
        _helicopter.Object.SetActive(false);
        _npcs.SetActive(false);
        _interactionTrigger.Activate();
    }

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
        if (!ResourcesSaveHandler.IsResourceEnough(_resources))
            return;

        // The wallet is saved at once, so the landing has to be, too.
        ResourcesSaveHandler.RemoveResource(_resources.Data, _resources.Capacity);
        World.Preferences.SetInt(LandedKey, 1);
        World.Preferences.Flush();

        _isLanded = _isAwaitingCamera = true;
        _landHelicopterUI.Deactivate();
        LandingComplete();
        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(_helicopter, IsReversed: true));
        EventHolder<TaskEvents.Task.OnHelicopterLanded>.CallEvent(new());
    }

    private void RevealHelicopter()
    {
        _isAwaitingCamera = false;
        _helicopter.Object.SetActive(true);
        Appearance.Grow(_helicopter);
        _rotors.Play();
        _helicopter.TweenPosition(_helicopter.Position, DescentSeconds, from: _helicopter.Position + _descent).Ease(Ease.OutSine).OnDone(_rotors.Stop);
        _fxOnAppear.Play();
    }
}
