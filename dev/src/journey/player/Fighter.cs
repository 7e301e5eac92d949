namespace Dev.Journeys;

/// <summary>Keeps enemies within the gun's reach and out of their own; the survivor shoots by himself.</summary>
public sealed class Fighter(Session session, Walker walker, RandomSource whims)
{
    private const float TooNear = 3.2f;
    private const float TooFar = 5.5f;

    /// <summary>Outside of waves, enemies who are farther away are left in peace.</summary>
    private const float Threat = 5;

    /// <summary>In a wave he stays within so many metres of the motorbike.</summary>
    private const float Beat = 15;

    /// <summary>Seconds of a wave in which a clumsy player goes on with what he does before he looks up.</summary>
    private const float Inattention = 2;

    private Action _move = walker.Stand;
    private double _looksUpAt;

    public Skill Skill { get; set; }

    /// <summary>The corner of the yard in which neither he nor the attackers reach each other, so that turrets and companions fight alone.</summary>
    private static Vector3 Refuge => new(TerritorySaveHandler.TerritoryIndex < 2 ? -14 : 14, 0, -11);

    public bool IsWave => session.Find<TaskController>() is { IsInitialized: true, CurrentTask: DefendBaseTask };

    public IEnumerable<ZombieController> Enemies =>
        session.All<ZombieController>().Where(enemy => enemy.Object.Layer == session.World.Layers["Enemy"]);

    /// <summary>One move of a fight, if there is one.</summary>
    public bool Fight()
    {
        if (IsWave)
        {
            Defend(session.Find<MotorbikeController>()!.Transform.Position.Flat());
            return true;
        }

        var nearest = Enemies.MinBy(enemy => walker.DistanceTo(enemy.GetPosition()));

        if (nearest is null || walker.DistanceTo(nearest.GetPosition()) > Threat || !walker.CanReach(nearest.GetPosition(), within: 1))
            return false;

        Engage(nearest, home: walker.Position)();
        return true;
    }

    /// <summary>Goes after the nearest enemy that can be reached, for what it drops.</summary>
    public bool Hunt()
    {
        if (Enemies.Where(enemy => walker.CanReach(enemy.GetPosition(), within: 1)).MinBy(enemy => walker.DistanceTo(enemy.GetPosition())) is not { } prey)
            return false;

        Engage(prey, home: walker.Position)();
        return true;
    }

    private void Defend(Vector3 motorbike)
    {
        if (Skill == Skill.Idle)
        {
            walker.Approach(Refuge);
            return;
        }

        if (Skill == Skill.Practised || session.Seconds >= _looksUpAt)
            (_move, _looksUpAt) = (Skill == Skill.Clumsy && whims.Whole(0, 1) == 0 ? RunAbout() : ChooseMove(motorbike), session.Seconds + Inattention);

        _move();
    }

    /// <summary>In a crowd, a clumsy player loses his head every other time and runs wherever his thumb points.</summary>
    private Action RunAbout()
    {
        var way = whims.InCircle();
        return () => walker.Go(new Vector3(way.X, 0, way.Y));
    }

    private Action ChooseMove(Vector3 motorbike)
    {
        var attackers = Enemies.Where(enemy => Vector3.Distance(enemy.GetPosition(), motorbike) < Beat + TooFar).ToList();
        var nearest = attackers.MinBy(enemy => walker.DistanceTo(enemy.GetPosition()));

        return nearest is null ? () => walker.Approach(motorbike, within: 5)
            : walker.DistanceTo(nearest.GetPosition()) < TooFar ? Engage(nearest, motorbike)
            : Engage(attackers.MinBy(enemy => Vector3.Distance(enemy.GetPosition(), motorbike))!, motorbike);
    }

    /// <param name="home">He circles round it while he backs away, so as not to end up in a corner.</param>
    private Action Engage(ZombieController enemy, Vector3 home)
    {
        var place = enemy.GetPosition();
        var away = (walker.Position - place).Flat();

        return away.Length() > TooFar ? () => walker.Approach(place, TooFar)
            : away.Length() < TooNear ? () => walker.Go(away.Direction() + (Vector3.Cross(Vector3.UnitY, away.Direction()) * 0.5f) + ((home - walker.Position) / Beat))
            : walker.Stand;
    }
}
