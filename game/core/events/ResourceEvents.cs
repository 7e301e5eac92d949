/*
 * Passes resource changes, payments and requests for visuals between parts of the game that don't
 * know each other. The two particle requests are answered by ResourceParticleHandler through their
 * callback.
 */
namespace Game.Events;

public static class ResourceEvents
{
    public sealed record OnResourcesWereAdded(ResourceData ResourceData, int ResourceCount);
    public sealed record OnResourcesWereRemoved(ResourceData ResourceData, int ResourceCount);
    public sealed record OnResourcesUpdated(ResourcesSaveData Data);
    /// <summary>
    /// ResourceParticleBandle raises this once per vanished piece, so five pieces give five raises.
    /// </summary>
    public sealed record OnResourceUIVisualize(ResourceData Data, Vector3 Position);
    public sealed record OnResourceRequest(ResourceData Resource, UpgradePointModel Model, Transform Target, int Progress);
    public sealed record OnResourceGroupPay(ResourceData Resource, Transform Target, int Count);
    public sealed record OnResourceRoundPay(ResourceData Resource, Vector3 Position, int Count);
    public sealed record OnResourceRoundGet(ResourceData Resource, Vector3 Position, int Count);
    public sealed record OnGemsRoundGet(Vector3 StartPosition, bool IsShop, int Count);
    /// <summary>
    /// The callback gets null in place of a particle system when no bundle holds the asked
    /// resource, so it must handle that case.
    /// </summary>
    public sealed record OnParticleRequest(ResourceCapacity ResourcesCapacity, Action<ParticleSystem?, ResourceCapacity>? OnRequested);
    public sealed record OnLootableParticleRequest(ResourceCapacity ResourcesCapacity, Action<ParticleSystem?, ResourceCapacity>? OnRequested);
}
