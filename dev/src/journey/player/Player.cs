namespace Dev.Journeys;

/// <summary>
/// Plays with the pointer alone. He looks at the world to decide, but raises no event, calls no controller and writes no save. What he
/// remembers between two moves he can do without, so the game may be quit after any of them.
/// </summary>
public sealed class Player
{
    private readonly Session _session;
    private readonly Walker _walker;
    private readonly Panels _panels;
    private readonly Errands _errands;
    private readonly Gunner _gunner;
    private readonly Wanderer? _wanderer;

    public Player(Session session, RandomSource whims, JourneyOptions options)
    {
        _session = session;
        Hand = new Hand(session);
        _walker = new Walker(session, Hand, whims);
        Fighter = new Fighter(session, _walker, whims);
        _panels = new Panels(session, Hand, whims);
        Lookout = new Lookout(session, Hand, _walker);
        var map = new WholeMap(session);
        _errands = options.IsNewcomer ? new Newcomer(session, Hand, _walker, _panels, Lookout, map) : new Local(session, Hand, _walker, Fighter, _panels, map);
        _gunner = new Gunner(session, whims);
        _wanderer = options.Wanders ? new Wanderer(session, Hand, _walker, whims) : null;
    }

    public Hand Hand { get; }

    public Fighter Fighter { get; }

    public Lookout Lookout { get; }

    /// <summary>The player's last move, in a few words.</summary>
    public string Doing { get; private set; } = "starts the game";

    /// <summary>Makes one move, which takes between a frame and two seconds.</summary>
    public void Move()
    {
        var before = _session.Seconds;
        Doing = Decide();

        if (_session.Seconds == before)
            _session.Step();
    }

    /// <summary>What is on his screen, for the report of a journey that has failed.</summary>
    public string Describe()
    {
        var texts = _session.All<Label>().Where(label => label.Text.Length > 0).Select(label => $"\"{label.Text}\"");
        var controls = Hand.Reachable.Select(control => control.Object.Path);
        return $"In {_session.Scene} at {_walker.Position:0.0} he {Doing}.\nHe reads {string.Join(" ", texts)}.\nHe can press {string.Join(", ", controls)}.";
    }

    private string Decide()
    {
        if (_gunner.Shoot())
            return "mans the gun";

        if (_wanderer?.Stray() == true)
            return "strays";

        if (_panels.Answer())
            return "answers a window";

        if (_session.Find<TaskController>() is not { IsInitialized: true, CurrentTask: { } task } || _session.Find<CharacterController>() is null)
        {
            _walker.Stand();
            return "watches";
        }

        return Fighter.Fight() ? "fights" : _errands.Pursue(task);
    }
}
