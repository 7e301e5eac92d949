/*
 * Listens for both ways to lose while DefenceLevelState runs, from Watch to Forget. A dead
 * character leads straight to the offer; a destroyed motorbike is first shown by the camera and
 * explodes. The offer holds the level's time until the player revives, which raises Revived and
 * lets the wave go on, or restarts, which prepares the same wave again and returns to free play
 * behind a blackout.
 */
using Game.Events;

namespace Game.Core;

/// <summary>
/// A wave is lost when the character dies or the motorbike is destroyed. Either way the game stops, and the player may
/// fight on for an advert, or try the wave again. He is asked only once, even if both happen.
/// </summary>
public sealed class DefenceDefeat(
    LevelSMController level,
    CharacterController character,
    TerritoryContainer territoryContainer,
    TaskController task,
    MotorbikeController motorbike,
    CoroutineHandler coroutineHandler)
{
    private Routine? _explosion;
    /// <summary>
    /// True from the motorbike's destruction until LeaveMotorbike, so that a second report can't
    /// start the scene again.
    /// </summary>
    private bool _isMotorbikeObserved;

    public event Action? Revived;

    /// <summary>The player has lost, and has not come back yet.</summary>
    public bool IsPending { get; private set; }

    public void Watch()
    {
        EventHolder<CharacterEvents.OnCharacterHealthOver>.AddListener(OnCharacterHealthOver);
        EventHolder<WaveEvents.OnMotoDestroyed>.AddListener(OnMotoDestroyed);
    }

    /// <summary>The wave is over: whatever was still to come must not reach into free play.</summary>
    public void Forget()
    {
        EventHolder<CharacterEvents.OnCharacterHealthOver>.RemoveListener(OnCharacterHealthOver);
        EventHolder<WaveEvents.OnMotoDestroyed>.RemoveListener(OnMotoDestroyed);
        LeaveMotorbike();
        CloseOffer();
        IsPending = false;
    }

    private void OnCharacterHealthOver(CharacterEvents.OnCharacterHealthOver e)
    {
        if (IsPending)
            return;

        HobrineHandler.DeadWaveEvent();
        LoseRevievMessage();
    }

    private void OnMotoDestroyed(WaveEvents.OnMotoDestroyed e)
    {
        // IsPending alone is not enough: it stays false while the camera travels and the explosion
        // plays.
        if (IsPending || _isMotorbikeObserved)
            return;

        HobrineHandler.MotorcycleDestroyedEvent();
        _isMotorbikeObserved = true;
        EventHolder<CameraEvents.OnLockObserve>.CallEvent(new());
        // The explosion waits until the camera has the motorbike in view.
        EventHolder<CameraEvents.OnTaskTargetObserving>.AddListener(OnMotoDestroyObserve);
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(motorbike.Transform, IsReversed: false));
    }

    private void OnMotoDestroyObserve(CameraEvents.OnTaskTargetObserving e)
    {
        EventHolder<CameraEvents.OnTaskTargetObserving>.RemoveListener(OnMotoDestroyObserve);
        motorbike.Explosion();
        _explosion = coroutineHandler.DelayedCoroutine(GameConfig.Instance.General.MotoExplosionDelay, LoseRevievMessage);
    }

    private void LeaveMotorbike()
    {
        // Called on each way out, also when no motorbike was lost; then the camera must not be
        // unlocked.
        if (!_isMotorbikeObserved)
            return;

        _isMotorbikeObserved = false;
        coroutineHandler.KillCoroutine(_explosion);
        EventHolder<CameraEvents.OnTaskTargetObserving>.RemoveListener(OnMotoDestroyObserve);
        EventHolder<CameraEvents.OnUnlockObserve>.CallEvent(new());
    }

    private void LoseRevievMessage()
    {
        // If the character dies while the motorbike is being shown, this kills the delayed
        // explosion call, which would otherwise make the offer a second time.
        LeaveMotorbike();
        IsPending = true;
        EventHolder<LevelEvents.OnLoseEnter>.CallEvent(new());
        EventHolder<UIEvents.OnReviev>.AddListener(OnReviev);
        EventHolder<UIEvents.OnRestart>.AddListener(OnRestart);
        // Held in the level's name, and released in the same name by CloseOffer.
        level.World.Time.Hold(level);
    }

    private void CloseOffer()
    {
        if (!IsPending)
            return;

        EventHolder<UIEvents.OnReviev>.RemoveListener(OnReviev);
        EventHolder<UIEvents.OnRestart>.RemoveListener(OnRestart);
        level.World.Time.Release(level);
    }

    private void OnReviev(UIEvents.OnReviev e) => HobrineHandler.ShowReward(VantrelConfig.REW_REVIVE, isEarned =>
    {
        // The advert answers later: by then the wave may be over, or an earlier answer may have
        // revived the player.
        if (!isEarned || !IsPending)
            return;

        // Must come before IsPending is cleared, or CloseOffer would return at once and time would
        // stay held.
        CloseOffer();
        IsPending = false;
        EventHolder<LevelEvents.OnRestart>.CallEvent(new(IsReviev: true));
        EventHolder<LevelEvents.OnReviveComplete>.CallEvent(new());
        // Comes last, because WinIfBeaten listens and wins only once IsPending is false.
        Revived?.Invoke();
    });

    private void OnRestart(UIEvents.OnRestart e)
    {
        // IsPending stays true through the fade, so no further defeat is reported and no win
        // counted until Forget clears it.
        CloseOffer();
        var (territoryIndex, waveIndex) = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);

        if (!territoryContainer.TryGetTerritoryBy(territoryIndex, out var territory))
            return;

        territory.RestoreSpawned();
        // The saved wave index has not moved, so the same wave is set up again.
        territory.Init(waveIndex);
        territory.RestoredFences(waveIndex);
        EventHolder<TerritoryEvents.OnTileActivate>.CallEvent(new());
        Blackout.Begin(BeginAnew);
        HobrineHandler.FailedWave(territoryIndex, waveIndex);
    }

    private void BeginAnew()
    {
        // Leaves the defence before the character is healed and moved.
        level.SetState(LevelType.Process);
        Blackout.WakeUp(character);
        task.DefenceTaskFailed();
    }
}
