using System.Globalization;
using Brimvale.Perfomance;

namespace Dev.Journeys;

/// <summary>The game played from a new save to its end, over as many starts as the options ask for. It fails where a person would be stuck.</summary>
public sealed class Journey(JourneyOptions options, TextWriter output)
{
    private const string LastScene = "Pier";

    /// <summary>Seconds of play in which the saved game must change, as it does while a timer runs, and in which a task must end.</summary>
    private const double Patience = 5 * 60, TaskPatience = 45 * 60;

    private const double SampleSeconds = 120;

    private readonly ManualWall _wall = new();
    private readonly RandomSource _whims = new(options.Seed);
    private readonly GrowthWatch _growth = new();
    private readonly WaveWatch _waves = new();
    private readonly LullWatch _lulls = new(output);
    private readonly SortedSet<string> _turrets = [];
    private DataFolder _files = options.Data is { } folder ? new DataFolder(folder) : new DataFolder();
    private Ledger? _ledger;
    private (Ledger? Owned, double At) _progress;
    private double _seconds;
    private double _taskBegan;
    private double _nextSample = SampleSeconds;
    private int _task = -1;
    private int _starts;

    /// <summary>At each start of the game, before its first frame.</summary>
    public event Action<Session>? Started;

    private string Minutes => (_seconds / 60).ToString("0.0", CultureInfo.InvariantCulture);

    /// <summary>The command: returns the program's exit code.</summary>
    public static int Run(string[] arguments)
    {
        try
        {
            if (arguments is ["--help"])
                Console.WriteLine(JourneyOptions.Help);
            else
                new Journey(JourneyOptions.Parse(arguments), Console.Out).Play();

            return 0;
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or JourneyException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(exception.Message);
            return 1;
        }
    }

    /// <exception cref="JourneyException">The game logged an error, stalled, lost or doubled something, or leaks.</exception>
    public void Play()
    {
        if (options.From is { } folder)
            CopyFrom(folder);

        _waves.Begun += KeepSave;

        while (!PlaySession())
            _wall.Pass(_whims.Pick<TimeSpan>([TimeSpan.Zero, TimeSpan.Zero, TimeSpan.FromSeconds(20), TimeSpan.FromMinutes(2), TimeSpan.FromDays(1)]));
    }

    /// <summary>Leaves the folder as it is, although a data folder finishes what a killed game has left undone. It may be read-only.</summary>
    private void CopyFrom(string folder)
    {
        var copy = Directory.CreateTempSubdirectory();

        foreach (var file in new DirectoryInfo(folder).EnumerateFiles())
            file.CopyTo(Path.Combine(copy.FullName, file.Name));

        new DataFolder(copy.FullName).CopyTo(_files);
        copy.Delete(recursive: true);
    }

    /// <returns>Whether the journey is over; if not, the game was quit on the way.</returns>
    private bool PlaySession()
    {
        using var session = new Session(options, _files, _wall, seed: options.Seed + (1000 * _starts++));
        var player = new Player(session, _whims, options);
        using var album = options.Pictures is null ? null : new Album(session, player, options, () => Math.Max(_task, 0));
        var overflows = options.Pictures is null ? null : new OverflowWatch(output);
        session.Stepped += seconds => _seconds += seconds;
        Started?.Invoke(session);

        // The slow frames are the journey's own, and say nothing about the computer.
        session.Step();
        session.Find<AdaptivePerformanceController>()?.SetAutoQuality(false);
        _waves.Watch(session);
        _lulls.Watch(session, player);
        var help = options.IsNewcomer ? new HelpWatch(session, player) : null;

        for (var quitsAt = options.Restarts ? SecondsUntilQuit() : double.MaxValue; session.Seconds < quitsAt;)
        {
            var before = player.Doing;
            player.Fighter.Skill = options.Skill == Skill.Idle && !_waves.IsFirstTry ? Skill.Practised : options.Skill;
            player.Move();
            album?.Look();
            overflows?.Look(session);
            _lulls.Look(session);
            help?.Look(player);

            if (options.Tells && player.Doing != before)
                output.WriteLine($"  {Minutes} {player.Doing}");

            if ((FindFault(session) ?? help?.Fault) is { } fault)
            {
                album?.Take("failure");
                KeepSave("failure");
                throw new JourneyException($"Seed {options.Seed}, task {_task}, after {Minutes} minutes and {_starts} starts: {fault}\n{player.Describe()}\nWith --saves DIR, ./play --data DIR/failure goes on from here.");
            }

            if (IsOver(session))
            {
                album?.Take("last");
                return true;
            }
        }

        Quit(session);
        return false;
    }

    /// <summary>Mostly short, so that quitting meets every animation; every sixth time long enough for a wave, a raid or a far way.</summary>
    private double SecondsUntilQuit() => _starts % 6 == 0 ? _whims.Range(120f, 420) : _whims.Range(3f, 40);

    private bool IsOver(Session session)
    {
        if (session.Scene == LastScene && session.Find<CharacterController>() is not null)
        {
            session.Run(seconds: 3);

            TellWaves();
            output.WriteLine($"Turrets built: {string.Join(", ", _turrets)}");
            output.WriteLine($"The end after {Minutes} minutes");
            return true;
        }

        if (session.Find<TaskController>() is not { IsInitialized: true } || session.Saved.Task.TaskIndex == _task)
            return false;

        if (_task >= 0 && session.Saved.Task.TaskIndex > _task)
            output.WriteLine($"task {_task} after {Minutes} minutes");

        (_task, _taskBegan) = (session.Saved.Task.TaskIndex, _seconds);
        _turrets.UnionWith(TurretKinds(session));
        KeepSave($"task-{_task}");

        if (_task <= options.Until)
            return false;

        TellWaves();
        return true;
    }

    private void TellWaves()
    {
        foreach (var wave in _waves.Lines)
            output.WriteLine(wave);
    }

    private static IEnumerable<string> TurretKinds(Session session) =>
        from site in session.World.Assets.All<TurretBuildData>()
        join record in session.Saved.Turret.turretSaveUnits on site.ID equals record.ID
        where record.ProgressType == TurretProgressType.Complete
        select site.TurretDatas[record.TurretIndex].Name;

    private string? FindFault(Session session)
    {
        if (session.Errors is [var error, ..])
            return $"an error was logged.\n{error}";

        if (session.Find<TaskController>() is { IsInitialized: true } && CheckLedger(session) is { } loss)
            return loss;

        if (_seconds > _taskBegan + TaskPatience)
            return "the task does not end.";

        if (_seconds > _progress.At + Patience)
            return "nothing has changed for five minutes.";

        if (_seconds < _nextSample)
            return null;

        _nextSample += SampleSeconds;
        return _growth.Sample(session.World);
    }

    /// <summary>Compares the first ledger of a session with the last one before it, and notes any later change as progress.</summary>
    private string? CheckLedger(Session session)
    {
        var (left, owned) = (_ledger, new Ledger(session.Saved));
        _ledger = null;

        if (_progress.Owned?.IsLike(owned) != true)
            _progress = (owned, _seconds);

        return left?.Compare(owned).ToList() is [_, ..] changes ? $"over a restart, {string.Join(", ", changes)}." : null;
    }

    /// <summary>Closes the window, or one time in four kills the program.</summary>
    private void Quit(Session session)
    {
        var isKilled = _whims.Whole(0, 3) == 0;

        // A flight that is quit begins anew and saves nothing, which is no stall.
        if (session.Find<Game.MiniGame.SceneController>() is not null)
            _progress.At = _seconds;

        // Until the welcome is over, every start begins a new game.
        if (session.Find<TaskController>() is { IsInitialized: true })
            _ledger = TutorialSaveHandler.IsWelcomeTutorial ? null : new Ledger(session.Saved, mayGain: !isKilled);

        if (!isKilled)
            return;

        var survivors = new DataFolder();
        _files.CopyTo(survivors);
        _files = survivors;
    }

    private void KeepSave(string name)
    {
        if (options.Saves is not { } folder)
            return;

        var save = new DataFolder(Path.Combine(folder, name));
        _files.CopyTo(save);

        // The journey may be over before the files are in their places.
        save.Flush();
    }
}

public sealed class JourneyException(string message) : Exception(message);
