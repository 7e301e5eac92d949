using Game.Events;
using Game.NPCs;

namespace Game.Core;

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

    public override void Apply()
    {
        // The pick-up is saved as taken already. Without its power, quitting now would lock the first wave for good.
        if (GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel, out var weapon))
            CharacterSaveHandler.AddCharacterPower(weapon.PowerToAdd, _eventStartDelay);

        // The pick-up is destroyed before the scene is over, which would end a routine of this component.
        _coroutineHandler.Run(Tell());
    }

    protected override void OnEnable() => _pickeUpController.OnPickUp += Apply;

    protected override void OnDisable() => _pickeUpController.OnPickUp -= Apply;

    private IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(_eventStartDelay);
        PlayerHold.Begin();
        _character.IsWatching = true;
        _character.WeaponEventStart();
        yield return Wait.Seconds(_eventRemoveWeaponDelay);
        _character.WeaponEventOver();
        yield return Wait.Seconds(_eventPowerUpDelay);
        Cinema.Enter(() => EventHolder<CameraEvents.OnFOVIn>.CallEvent(new(_focusFOVValue, IsTemporary: true, _eventCompleteDelay)));
        _localSpawn.SingleSpawn();
        _character.DialogueRotation(_localSpawn.Transform.Position);
        yield return Wait.Seconds(_eventCompleteDelay);
        _character.IsWatching = false;
        Cinema.Leave();
    }
}
