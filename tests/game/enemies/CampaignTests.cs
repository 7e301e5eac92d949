using System.Numerics;
using Engine;
using Game;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

/// <summary>
/// A player whom nobody can foresee: he fights, runs to and fro or stands about, loses now and then, fights on or tries
/// again, and takes breaks. Whatever he does, each wave has to be won in the end.
/// </summary>
public sealed class CampaignTests(ITestOutputHelper output) : IDisposable
{
    /// <summary>No wave takes longer, unless an enemy is missing or can't be reached.</summary>
    private const double Patience = 420;

    private static readonly int Seed = SiegeTests.Setting("SIEGE_SEED", 1);
    private static readonly int Seconds = SiegeTests.Setting("SIEGE_SECONDS", 60);

    private readonly RandomSource _whims = new(Seed);
    private Defender _player = new(seed: Seed);
    private Vector3 _stick;
    private bool _isFighting;
    private bool _isWave;
    private bool _isAsked;
    private double _waveBegan;
    private int _victories;
    private int _defeats;

    /// <summary>`dev/siege` plays it longer, and with other seeds.</summary>
    [Fact]
    public void Every_wave_can_be_won_whatever_the_player_does()
    {
        _player.FreeMotorbike();
        _player.ImproveGun(times: 11);
        Listen();

        for (var frame = 0; frame < Seconds / TestWorld.Frame; frame++)
        {
            if (!_isWave && _whims.Whole(0, 200) == 0)
                GoOn();

            Act(frame);
            _player.Run.Step();
            Assert.True(!_isWave || _player.Run.World.Time.Now < _waveBegan + Patience, $"Seed {Seed}: a wave doesn't end. {_player.Describe()}");
        }

        output.WriteLine($"{_victories} waves won, {_defeats} times lost.");
        ExpectNoErrors();
    }

    public void Dispose() => _player.Dispose();

    private void Listen()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(_ => (_isWave, _waveBegan) = (true, _player.Run.World.Time.Now));
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(_ => _isWave = false);
        EventHolder<LevelEvents.OnLoseEnter>.AddListener(_ => (_defeats, _isAsked) = (_defeats + 1, true));
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.AddListener(_ => _victories++);
    }

    private void GoOn()
    {
        if (TerritorySaveHandler.TerritoryIndex == 3 || _whims.Whole(0, 3) == 0)
            TakeBreak();

        GameRun.Raise(new UIEvents.OnStartButton());
    }

    /// <summary>Who has freed everything begins anew somewhere.</summary>
    private void TakeBreak()
    {
        if (TerritorySaveHandler.TerritoryIndex == 3)
            TerritorySaveHandler.Save(_whims.Whole(0, 2), _whims.Whole(0, 2));

        ExpectNoErrors();
        var files = _player.Run.Files;
        _player.Dispose();
        _player = new Defender(files, Seed);
        Listen();
    }

    private void ExpectNoErrors() =>
        Assert.True(!_player.Run.Errors.Any(), $"Seed {Seed}: {string.Join("; ", _player.Run.Errors.Take(5))}");

    private void Answer(bool isFightingOn)
    {
        _isAsked = false;

        if (isFightingOn)
            GameRun.Raise(new UIEvents.OnReviev());
        else
            GameRun.Raise(new UIEvents.OnRestart());
    }

    private void Act(int frame)
    {
        if (_isAsked)
            Answer(isFightingOn: _whims.Whole(0, 1) == 0);

        if (frame % 90 == 0)
        {
            _isFighting = _whims.Whole(0, 2) > 0;
            _stick = new Vector3(_whims.Range(-1f, 1), 0, _whims.Range(-1f, 1));
        }

        if (_isFighting)
            _player.Fight();
        else
            _player.Go(_stick);
    }
}
