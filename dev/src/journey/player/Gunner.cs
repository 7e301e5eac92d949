using Game.MiniGame;

namespace Dev.Journeys;

/// <summary>Plays the flight like a fair shot: he holds the pointer down and drags the line of fire after the nearest zombie, a little unsteadily.</summary>
public sealed class Gunner(Session session, RandomSource whims)
{
    /// <summary>Screen units that his hand moves in a second at most, and by which it strays from the target.</summary>
    private const float HandSpeed = 420, Tremble = 34;

    /// <summary>Seconds between two looks at the field.</summary>
    private const float Attention = 0.6f;

    /// <summary>Metres within which he expects a barrel to hurt a zombie.</summary>
    private const float BlastReach = 4;

    private static readonly Vector3 Chest = new(0, 0.9f, 0);

    private Vector2? _finger;

    /// <returns>Whether there is a gun to man.</returns>
    public bool Shoot()
    {
        if (session.Find<MinigunController>() is not { } gun)
        {
            LetGo();
            return false;
        }

        // The first touch ends the lesson, which he reads first.
        if (!gun.IsAim)
        {
            LetGo();
            session.Run(1);
            session.Finger.Press((_finger = session.World.Screen.Size / 2).Value);
            session.Step();
            return true;
        }

        var target = ChooseTarget(gun);
        var stray = whims.InCircle() * Tremble;

        for (var seconds = 0f; seconds < Attention && gun.IsAlive(); seconds += Session.Frame)
        {
            if (target is { IsDeath: false })
                Drag(Miss(gun, target) + stray);

            session.Step();
        }

        return true;
    }

    private Game.MiniGame.IDamagable? ChooseTarget(MinigunController gun)
    {
        var enemies = session.All<EnemyController>().Where(IsInSight).ToList();
        var barrel = session.All<ExplosionBarrelController>().FirstOrDefault(barrel =>
            IsInSight(barrel) && enemies.Count(enemy => Vector3.Distance(enemy.Transform.Position, barrel.Transform.Position) < BlastReach) > 1);

        return (Game.MiniGame.IDamagable?)barrel ?? enemies.MinBy(enemy => Miss(gun, enemy).Length());
    }

    private bool IsInSight(Game.MiniGame.IDamagable thing) =>
        !thing.IsDeath && session.World.Cameras.ToViewport(thing.Owner.Transform.Position) is { X: > 0.1f and < 0.8f, Y: > 0.1f and < 0.8f, Z: > 0 and < 30 };

    /// <summary>On the screen, from the tracers to the target.</summary>
    private Vector2 Miss(MinigunController gun, Game.MiniGame.IDamagable target)
    {
        var chest = target.Owner.Transform.Position + Chest;
        var tracer = gun.Transform.Position + (gun.Transform.Forward * Vector3.Distance(gun.Transform.Position, chest));
        return (session.World.Cameras.ToScreen(chest) - session.World.Cameras.ToScreen(tracer)).AsVector4().AsVector2();
    }

    private void Drag(Vector2 way)
    {
        _finger += way.Direction() * Math.Min(way.Length() / 3, HandSpeed * Session.Frame);
        session.Finger.MoveTo(_finger ?? default);
    }

    private void LetGo()
    {
        if (_finger is not null)
            session.Finger.Release();

        _finger = null;
    }
}
