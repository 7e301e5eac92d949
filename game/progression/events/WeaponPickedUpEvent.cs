using Game.Events;

namespace Game.Core;

/// <summary>Something that happens once, with the player as its audience.</summary>
public abstract class BaseGameEvent : Component
{
    public abstract void Apply();
}

/// <summary>The player finds his first gun: he shows it, the view narrows, and enemies climb out of a hole beside him.</summary>
public sealed class WeaponPickedUpEvent : BaseGameEvent
{
    [Authored] private readonly LocalSpawn _localSpawn = null!;
    [Authored] private readonly float _eventStartDelay;
    [Authored] private readonly float _eventRemoveWeaponDelay = 1;
    [Authored] private readonly float _eventPowerUpDelay = 0.5f;
    [Authored] private readonly float _eventCompleteDelay = 2;
    [Authored] private readonly float _focusFOVValue = 32;
    [Authored, FillsItself] private readonly PistolPickUpController _pickeUpController = null!;
    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    // The pick-up hides as soon as it is taken, which would end a routine of this component.
    public override void Apply() => _coroutineHandler.Run(Tell());

    protected override void OnEnable() => _pickeUpController.OnPickUp += Apply;

    protected override void OnDisable() => _pickeUpController.OnPickUp -= Apply;

    private IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(_eventStartDelay);
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<TaskEvents.WayPoint.OnStopAndDeactivateLoop>.CallEvent(new());
        _character.IsWatching = true;
        _character.WeaponEventStart();

        if (GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel, out var weapon))
            CharacterSaveHandler.AddCharacterPower(weapon.PowerToAdd, 0);

        yield return Wait.Seconds(_eventRemoveWeaponDelay);
        _character.WeaponEventOver();
        yield return Wait.Seconds(_eventPowerUpDelay);
        EventHolder<UIEvents.OnFadeDisappear>.CallEvent(new(EnterCinema));
        _localSpawn.SingleSpawn();
        _character.DialogueRotation(_localSpawn.Transform.Position);
        yield return Wait.Seconds(_eventCompleteDelay);
        _character.IsWatching = false;
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnCinematicModeExit>.CallEvent(new(LeaveCinema));
    }

    private void EnterCinema()
    {
        EventHolder<UIEvents.OnCutsceneUIActivate>.CallEvent(new());
        EventHolder<UIEvents.OnCinematicModeEnter>.CallEvent(new());
        EventHolder<CameraEvents.OnFOVIn>.CallEvent(new(_focusFOVValue, IsTemporary: true, _eventCompleteDelay));
    }

    private static void LeaveCinema()
    {
        EventHolder<UIEvents.OnCutsceneUIDeactivate>.CallEvent(new());
        EventHolder<UIEvents.OnFadeRestore>.CallEvent(new());
        EventHolder<TaskEvents.WayPoint.OnActivateLoop>.CallEvent(new());
    }
}
