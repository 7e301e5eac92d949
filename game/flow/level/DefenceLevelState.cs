/*
 * Runs a wave from Enter to Exit. Enter reads the saved territory and wave, spawns the first
 * sub-wave and starts listening; each finished spawn brings the next sub-wave, and each kill of an
 * own enemy counts towards the target. When the target is reached and no defeat is pending, Win
 * moves the indices on, returns to free play, saves and announces the victory. Exit undoes the
 * subscriptions and routines, whether the wave was won or lost.
 */
using Game.Events;

namespace Game.Core;

/// <summary>
/// One attack on the present territory. It is won when as many of its own enemies are dead as its sub-waves hold
/// together; <see cref="DefenceDefeat"/> sees to the ways to lose it.
/// </summary>
public sealed class DefenceLevelState : BaseLevelState
{
    private readonly TerritoryContainer _territoryContainer;
    private readonly CoroutineHandler _coroutineHandler;
    private readonly DefenceOpening _opening;
    private readonly DefenceDefeat _defeat;
    private readonly EnemyGroups _groups = new();
    /// <summary>
    /// Own enemies still alive, from all sub-waves so far. The group report reads this same list.
    /// </summary>
    private readonly List<IWaveSpawner> _spawned = [];

    private Territory? _territory;
    private Routine? _groupDetermination;
    private int _territoryIndex;
    /// <summary>
    /// Counts the territory's waves and is saved; _waveIndex counts the sub-waves inside one wave
    /// and is not.
    /// </summary>
    private int _territoryWaveIndex;
    private int _waveIndex;
    private int _progressTarget;
    private int _currentTarget;
    private int _collectedResources;

    public DefenceLevelState(
        LevelSMController levelController,
        CharacterController character,
        TerritoryContainer territoryContainer,
        TaskController task,
        MotorbikeController motorbike,
        CoroutineHandler coroutineHandler)
        : base(levelController)
    {
        (_territoryContainer, _coroutineHandler) = (territoryContainer, coroutineHandler);
        _opening = new DefenceOpening(motorbike);
        _defeat = new DefenceDefeat(levelController, character, territoryContainer, task, motorbike, coroutineHandler);
        // Subscribed once here, not in Enter, where each new wave would add another call. The
        // flight ends before the win is checked.
        _defeat.Revived += _opening.EndFlight;
        _defeat.Revived += WinIfBeaten;
    }

    public override void Enter()
    {
        (_territoryIndex, _territoryWaveIndex) = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
        (_waveIndex, _currentTarget, _collectedResources) = (0, 0, 0);
        // Enemies left from a lost attempt must not count in this one.
        _spawned.Clear();

        if (!_territoryContainer.TryGetTerritoryBy(_territoryIndex, out _territory))
        {
            levelController.World.Log.Warning($"No wave can come: there is no territory {_territoryIndex}.");
            // Gives up before anything is subscribed or spawned, and goes back to free play.
            levelController.SetState(LevelType.Process);
            return;
        }

        var sequence = _territory.GetEnemyWaveBy(_territoryWaveIndex).LevelData;

        if (!sequence.TryGetWaveAt(0, out var wave))
        {
            levelController.World.Log.Error("Enemy waves list is empty!");
            levelController.SetState(LevelType.Process);
            return;
        }

        Attack(_territory, sequence, wave);
        EventHolder<WaveEvents.OnLevelDefenceEnter>.CallEvent(new());
        _opening.Play(isMotorbikeShown: _territory.IsTutorialWave);
        // Takes the start tile away, and the start button with it.
        EventHolder<TerritoryEvents.OnTileDeactivate>.CallEvent(new());
        EventHolder<WaveEvents.OnEnemyKilled>.AddListener(OnEnemyKilled);
        EventHolder<ResourceEvents.OnResourcesWereAdded>.AddListener(OnResourcesWereAdded);
        _defeat.Watch();
        HobrineHandler.StartWave(_territoryIndex, _territoryWaveIndex);
    }

    public override void Exit()
    {
        _coroutineHandler.KillCoroutine(_groupDetermination);
        // Null when Enter found no territory.
        _territory?.OnSpawnCompleted -= OnSpawnCompleted;
        EventHolder<WaveEvents.OnEnemyKilled>.RemoveListener(OnEnemyKilled);
        EventHolder<ResourceEvents.OnResourcesWereAdded>.RemoveListener(OnResourcesWereAdded);
        _opening.Cancel();
        // Drops a pending offer or explosion, and releases the time if it was held.
        _defeat.Forget();
        EventHolder<WaveEvents.OnLevelDefenceExit>.CallEvent(new());
        EventHolder<CameraEvents.OnAttackCameraUnlock>.CallEvent(new());
        EventHolder<CameraEvents.OnFollowingCamera>.CallEvent(new());
        EventHolder<TaskEvents.Task.OnEnemyWaveComplete>.CallEvent(new());
    }

    private void Attack(Territory territory, WaveSequenceData sequence, EnemyWave wave)
    {
        // The sum over all sub-waves, not only the first: with a target of 12, the twelfth own
        // kill wins, however the enemies were split.
        _progressTarget = sequence.GeneralWaveCapacity;
        territory.DestructFence(_territoryWaveIndex);
        territory.Spawn(wave);
        // Read after Spawn, which fills it.
        _spawned.AddRange(territory.Spawned);
        territory.OnSpawnCompleted += OnSpawnCompleted;
        EventHolder<UIEvents.OnProtectMessageShow>.CallEvent(new(sequence.GetEnemiesWaveInf()));
        EventHolder<TaskEvents.Progression.OnDefenceTaskInit>.CallEvent(new(_progressTarget));
        // Goes on at the end of each frame until Exit kills it.
        _groupDetermination = _coroutineHandler.LoopEndFrameCoroutine(() => _groups.Report(_spawned));
    }

    private void OnSpawnCompleted()
    {
        // Steps before it looks: with three sub-waves, the first two calls spawn numbers 1 and 2,
        // and the third asks for 3, finds none and spawns nothing.
        if (_territory!.GetEnemyWaveBy(_territoryWaveIndex).LevelData.TryGetWaveAt(++_waveIndex, out var wave))
        {
            _territory.SpawnNextWave(wave);
            _spawned.AddRange(_territory.Spawned);
        }
        else
        {
            _waveIndex = 0;
        }
    }

    /// <summary>
    /// Adds up what was gained during the wave, for the victory message.
    /// </summary>
    private void OnResourcesWereAdded(ResourceEvents.OnResourcesWereAdded e) => _collectedResources += e.ResourceCount;

    private void OnEnemyKilled(WaveEvents.OnEnemyKilled e)
    {
        // Others fight here, too: guards of a region, or what is left of an earlier wave.
        if (!_spawned.Remove(e.Spawned))
            return;

        _currentTarget++;
        EventHolder<WaveEvents.OnWaveProgressUpdate>.CallEvent(new());
        WinIfBeaten();
    }

    /// <summary>If the last enemy falls together with the player, the wave is won only by a revival.</summary>
    private void WinIfBeaten()
    {
        // One write for all that Win saves, so the save can't hold half a victory.
        if (_currentTarget >= _progressTarget && !_defeat.IsPending)
            SaveHandlers.InOneWrite(() => Win(_territory!));
    }

    private void Win(Territory territory)
    {
        HobrineHandler.CompleteWave(_territoryIndex, _territoryWaveIndex);
        // If wave 3 is the last of territory 2, this gives 4, the territory counts as completed,
        // and territory 3 with wave 0 is saved. Otherwise the same territory is set up for its
        // next wave.
        _territoryWaveIndex++;

        if (territory.IsTerritoryWavesCompleted(_territoryWaveIndex))
            GoToNextTerritory(territory);
        else
            territory.Init(_territoryWaveIndex);

        levelController.SetState(LevelType.Process);
        TerritorySaveHandler.Save(_territoryIndex, _territoryWaveIndex);
        // Must follow Save: NextWaveInvitation answers this event by reading the saved indices,
        // and would otherwise prepare the wave just won.
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.CallEvent(new(_collectedResources));
    }

    private void GoToNextTerritory(Territory captured)
    {
        captured.CallCapturedEvent();
        (_territoryIndex, _territoryWaveIndex) = (_territoryIndex + 1, 0);

        // After the last territory the raised index is saved all the same; NextWaveInvitation then
        // finds no territory for it and shows no tile.
        if (!_territoryContainer.TryGetTerritoryBy(_territoryIndex, out var next))
            return;

        // Moves the start tile to the next territory; it appears there only later, after the
        // victory message.
        EventHolder<TerritoryEvents.OnTilePositioning>.CallEvent(new(next.StartWaveTile.Position, next.StartWaveTile.Forward));
        next.Init(0);
    }
}
