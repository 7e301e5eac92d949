/*
 * Signals the defence of a level; only kills and group positions carry data, the rest mark a
 * moment.
 */
namespace Game.Events;

public static class WaveEvents
{
    public sealed record OnLevelDefenceEnter;
    public sealed record OnLevelDefenceExit;
    public sealed record OnEnemyKilled(IWaveSpawner Spawned);
    public sealed record OnWaveProgressUpdate;
    public sealed record OnEnemyGroupDeterminated(IReadOnlyList<Vector3> GroupPositions);
    public sealed record OnMotoDestroyed;
}
