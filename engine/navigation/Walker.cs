using System.Numerics;

namespace Engine;

/// <summary>An agent during one step of its crowd, seen from above.</summary>
internal struct Walker
{
    /// <summary>Gap within which others matter.</summary>
    public const float Notice = 0.5f;

    /// <summary>Seconds that an agent wants to keep between itself and a collision with another.</summary>
    private const float Foresight = 0.3f;

    public int Number;
    public NavAgent Agent;
    public Vector3 Position;
    public float Radius;

    /// <summary>Of two agents that touch, the firmer one is moved less.</summary>
    public float Firmness;

    public bool IsInNobodysWay;
    public bool GivesWay;

    /// <summary>The velocity of the last step.</summary>
    public Vector3 Velocity;

    /// <summary>The velocity that would lead along the way if there were no other agents.</summary>
    public Vector3 Wish;

    /// <summary>The velocity of this step.</summary>
    public Vector3 Next;

    /// <summary>How far this step moves the agent out of others.</summary>
    public Vector3 Shift;

    public int Column;
    public int Row;

    public readonly bool Minds(in Walker other)
    {
        var reach = Radius + other.Radius + Notice;
        return other.Number != Number && !other.IsInNobodysWay && (GivesWay || !other.GivesWay) && Vector3.DistanceSquared(Position, other.Position) < reach * reach;
    }

    /// <summary>How far this agent moves to get out of an overlap with another; the other one does its own part.</summary>
    public readonly Vector3 MakeRoom(in Walker other)
    {
        var between = other.Position - Position;
        var distance = between.Length();
        var overlap = Radius + other.Radius - distance;

        if (overlap <= 0)
            return Vector3.Zero;

        // Two on the very same spot part in opposite directions.
        var away = distance > 1e-4f
            ? -between / distance
            : Vector3.Transform(Vector3.UnitX, Quaternion.CreateFromAxisAngle(Vector3.UnitY, Math.Min(Number, other.Number)))
                * (Number < other.Number ? 1 : -1);

        return away * (overlap * other.Firmness / (Firmness + other.Firmness));
    }

    /// <summary>Takes away the part of the velocity that would soon lead into another agent. Stepping aside turns half of it sideways.</summary>
    public void Restrain(in Walker other, bool stepsAside)
    {
        var between = other.Position - Position;
        var distance = between.Length();
        var towards = distance > 1e-4f ? between / distance : Vector3.Zero;
        var room = Math.Max(distance - Radius - other.Radius, 0) / Foresight;
        var closing = Vector3.Dot(Next, towards);
        var excess = Math.Min(closing, closing - Vector3.Dot(other.Velocity, towards) - room);

        if (excess <= 0)
            return;

        Next -= towards * excess;

        if (!stepsAside)
            return;

        // On the side where the way leads anyhow.
        var aside = new Vector3(-towards.Z, 0, towards.X);
        Next += aside * (Vector3.Dot(Wish, aside) >= 0 ? excess / 2 : -excess / 2);
    }
}
