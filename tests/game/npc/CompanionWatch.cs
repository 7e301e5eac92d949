/*
 * Watches the companions of a garrison during a long siege. The constructor makes a record for
 * each companion and hooks its model's events, which note when it was last busy. Look is meant to
 * be called as the frames go by, and compares those moments with the game time.
 */
using Engine;
using Game.Config;
using Game.NPCs;

namespace Tests.People;

/// <summary>Fails a siege in which a companion does nothing with enemies in range, stays down, or throws a grenade out of the world.</summary>
public sealed class CompanionWatch
{
    /// <summary>Seconds: more than a recovery, or than the longest pause between two attacks with a reload in it.</summary>
    private const float LongestDown = 65, LongestPause = 10;

    private readonly World _world;
    private readonly int _seed;
    private readonly List<Record> _records;
    /// <summary>
    /// The list is kept between looks and is cleared before each search.
    /// </summary>
    private readonly List<Grenade> _grenades = [];

    public CompanionWatch(Garrison garrison, int seed)
    {
        (_world, _seed) = (garrison.World, seed);
        _records = [.. garrison.Companions.Select(model => new Record(model))];

        foreach (var record in _records)
        {
            record.Model.OnAttacked += () => (record.Attacks, record.BusyAt) = (record.Attacks + 1, _world.Time.Now);
            // Getting up restarts the clock, or the time spent down would count against the
            // shorter limit for those who stand.
            record.Model.OnRecoverComplete += () => record.BusyAt = _world.Time.Now;
        }
    }

    public IEnumerable<int> Attacks => _records.Select(record => record.Attacks);

    public void Look()
    {
        if (_world.Time.Frame % 15 != 0)
            return;

        var now = _world.Time.Now;

        foreach (var record in _records)
        {
            var model = record.Model;
            var isDown = model.CurrentState == NPCState.Recovery;
            var hasWork = model.Preset is { } preset
                && _world.Physics.Touches(preset.GuardPoint.Position, 8, GameConfig.Instance.Enemy.General.EnemyLayer);

            // Time without enemies near the post does not count as a pause. For one who is down
            // the clock runs on, since he has to get up either way.
            if (!isDown && !hasWork)
                record.BusyAt = now;

            // One last busy at second 100 fails after second 110 when standing, and after 175 when
            // down.
            if (now - record.BusyAt > LongestPause + (isDown ? LongestDown : 0))
                Assert.Fail($"Seed {_seed}, second {now:0}: {model.NPCData} has done nothing since second {record.BusyAt:0}, in {model.CurrentState}.");
        }

        _grenades.Clear();
        _world.Objects.FindAll(_grenades);

        // Written as "is not < 60", the test also catches a position that is not a number.
        if (_grenades.Find(grenade => grenade.Transform.Position.Length() is not < 60) is { } lost)
            Assert.Fail($"Seed {_seed}, second {now:0}: a grenade is at {lost.Transform.Position}.");
    }

    private sealed class Record(NPCModel model)
    {
        public NPCModel Model => model;

        public int Attacks { get; set; }

        public double BusyAt { get; set; }
    }
}
