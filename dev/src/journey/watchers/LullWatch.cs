using Game.Events;
using Game.UI;

namespace Dev.Journeys;

/// <summary>
/// Names each long stretch of play without a decision or a reward: no task, kill, bundle or vista, nothing broken that pours out
/// many pieces, and no press but on an advert or the task card.
/// </summary>
public sealed class LullWatch(TextWriter output)
{
    /// <summary>Seconds from which a lull is named.</summary>
    private const double LongLull = 40;

    /// <summary>Pieces from which a broken thing counts as a reward.</summary>
    private const int RichDrop = 15;

    /// <summary>The seconds of the present lull, by what the player did in them.</summary>
    private readonly Dictionary<string, double> _spent = [];

    private int _found;

    /// <summary>Call it after each start's first frame, in which the game clears the bus.</summary>
    public void Watch(Session session, Player player)
    {
        session.Stepped += seconds => _spent[player.Doing] = _spent.GetValueOrDefault(player.Doing) + seconds;
        player.Hand.Tapping += OnTapping;

        new Listeners()
            .On<TaskEvents.Progression.OnComplete>(_ => EndLull())
            .On<WaveEvents.OnEnemyKilled>(_ => EndLull())
            .Add();
    }

    /// <summary>Call it after every move.</summary>
    public void Look(Session session)
    {
        var found = session.Saved.PickUp.IDs.Count + session.Saved.Observers.IDs.Count
            - session.All<LootableController>().Count(thing => !thing.IsDestroyed && IsRich(thing));

        // Films and the flight are no lulls.
        if (found != _found || session.Find<CharacterController>() is null)
            EndLull();

        _found = found;
    }

    private static bool IsRich(LootableController thing) => thing.GetData.Resources.Sum(drop => drop.ResourceCapacity.Capacity) >= RichDrop;

    private void OnTapping(Control control)
    {
        if (control.Object.GetInParents<AdvertCard>() is null && control.Object.GetInParents<TaskButton>() is null)
            EndLull();
    }

    private void EndLull()
    {
        if (_spent.Values.Sum() is >= LongLull and var seconds)
            output.WriteLine($"  a lull of {seconds:0} s, in which he mostly {_spent.MaxBy(entry => entry.Value).Key}");

        _spent.Clear();
    }
}
