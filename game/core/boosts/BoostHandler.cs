using System.Diagnostics.CodeAnalysis;

namespace Game.Entity;

/// <summary>
/// The boosts that an entity holds. Those of one kind don't add up: the oldest counts, and the next one takes over when
/// it goes.
/// </summary>
public sealed class BoostHandler
{
    private readonly List<IBoost> _boosts = [];

    public void Add(IBoost boost) => _boosts.Add(boost);

    /// <summary>Removes the oldest boost of a kind. Where several sources may give that kind, each removes its own boost instead.</summary>
    public void Remove(BoostType type)
    {
        if (TryGetBoostBy(type, out var boost))
            _boosts.Remove(boost);
    }

    public void Remove(IBoost boost) => _boosts.Remove(boost);

    public bool TryGetBoostBy(BoostType type, [NotNullWhen(true)] out IBoost? boost)
    {
        foreach (var held in _boosts)
        {
            if (held.GetType() != type)
                continue;

            boost = held;
            return true;
        }

        boost = null;
        return false;
    }

    /// <summary>A whole amount with the boost of a kind, if there is one. Halves go to the even neighbour.</summary>
    public int Apply(BoostType type, int amount) => TryGetBoostBy(type, out var boost) ? Maths.Round(boost.Apply(amount)) : amount;
}
