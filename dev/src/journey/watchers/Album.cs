namespace Dev.Journeys;

/// <summary>Takes the pictures of one session: each task, each wave at its height, each screen before it is answered, and a view a minute.</summary>
public sealed class Album : IDisposable
{
    /// <summary>Seconds after which the card shows a new task.</summary>
    private const float CardSeconds = 3;

    /// <summary>Seconds between two pictures of whatever the player is doing, while he plays and while he watches a film.</summary>
    private const float ViewSeconds = 60, FilmSeconds = 2;

    private readonly Session _session;
    private readonly Player _player;
    private readonly Func<int> _task;
    private readonly string _folder;
    private readonly bool _isFilming;
    private readonly StillWindow _window;
    private readonly HashSet<string> _taken = [];
    private (int Number, double Since) _shownTask = (-1, 0);
    private double _lastView;
    private int _mostEnemies;

    /// <param name="task">The number of the present task, which every name begins with.</param>
    public Album(Session session, Player player, JourneyOptions options, Func<int> task)
    {
        (_session, _player, _task) = (session, player, task);
        _folder = Directory.CreateDirectory(options.Pictures!).FullName;
        _window = new StillWindow(session.World, options.Size.Width, options.Size.Height);
        _isFilming = options.Every is not null;

        if (options.Every is { } every)
            session.Stepped += _ => TakeOnce($"film-{(int)(session.Seconds / every):0000}");

        player.Hand.Tapping += control => TakeOnce($"press-{control.Object.GetInParents<Game.UI.BaseButton>()?.GetType().Name ?? control.Object.Name}");
    }

    /// <summary>Call it after every move.</summary>
    public void Look()
    {
        if (_isFilming)
            return;

        if (_shownTask.Number != _task())
            (_shownTask, _mostEnemies) = ((_task(), _session.Seconds), 0);

        if (_session.Seconds > _shownTask.Since + CardSeconds)
            TakeOnce("begins");

        if (_player.Fighter.IsWave && _player.Fighter.Enemies.Count(IsInView) is var enemies && enemies > _mostEnemies)
        {
            _mostEnemies = enemies;
            Take("wave");
        }

        if (_session.Seconds > _lastView + (_session.Find<UISMController>() is { IsInGame: true } ? ViewSeconds : FilmSeconds))
        {
            _lastView = _session.Seconds;
            Take($"view-{_session.Seconds:0000}-{_session.Scene}");
        }
    }

    public void Take(string name) => _window.Save(Path.Combine(_folder, $"task-{_task():00}-{name}.png"));

    public void Dispose() => _window.Dispose();

    private void TakeOnce(string name)
    {
        if (_taken.Add($"{_task()} {name}"))
            Take(name);
    }

    private bool IsInView(ZombieController enemy) => _session.World.Cameras.ToViewport(enemy.GetPosition()) is { X: > 0 and < 1, Y: > 0 and < 0.9f, Z: > 0 };
}
