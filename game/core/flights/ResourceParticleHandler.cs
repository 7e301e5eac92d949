using Game.Events;

namespace Game.Core;

/// <summary>
/// Throws resources out of what was killed or broken. Each piece is worth one unit: it hops, lies there for a moment, and
/// when it vanishes, the HUD flies an icon from its place to the counter.
/// </summary>
public sealed class ResourceParticleHandler : Component
{
    [Authored] private readonly ParticleSystem _prefabZombie = null!;
    [Authored] private readonly ParticleSystem _prefabLootable = null!;

    private readonly List<ResourceParticleBandle> _resourceParticleBandles = [];
    private readonly List<ResourceParticleBandle> _resourcesLootableBandles = [];

    protected override void OnCreate()
    {
        foreach (var resource in GameConfig.Instance.ResourceData.Resources)
        {
            _resourceParticleBandles.Add(Make(resource, _prefabZombie));
            _resourcesLootableBandles.Add(Make(resource, _prefabLootable));
        }
    }

    protected override void OnEnable()
    {
        EventHolder<ResourceEvents.OnParticleRequest>.AddListener(OnParticleRequest);
        EventHolder<ResourceEvents.OnLootableParticleRequest>.AddListener(OnLootableParticleRequest);
        Run(Watch());
    }

    protected override void OnDisable()
    {
        EventHolder<ResourceEvents.OnParticleRequest>.RemoveListener(OnParticleRequest);
        EventHolder<ResourceEvents.OnLootableParticleRequest>.RemoveListener(OnLootableParticleRequest);
        Settle();
    }

    protected override void OnPause() => Settle();

    private void OnParticleRequest(ResourceEvents.OnParticleRequest request) =>
        Answer(_resourceParticleBandles, request.ResourcesCapacity, request.OnRequested);

    private void OnLootableParticleRequest(ResourceEvents.OnLootableParticleRequest request) =>
        Answer(_resourcesLootableBandles, request.ResourcesCapacity, request.OnRequested);

    private ResourceParticleBandle Make(ResourceData resource, ParticleSystem template)
    {
        var pieces = World.Objects.Copy(template, Transform);
        pieces.Model = resource.VFXModel;
        return new ResourceParticleBandle(resource, pieces);
    }

    private static void Answer(List<ResourceParticleBandle> bandles, ResourceCapacity asked, Action<ParticleSystem?, ResourceCapacity>? throwPieces)
    {
        foreach (var bandle in bandles)
        {
            if (bandle.ResourceData != asked.Data)
                continue;

            bandle.Lend(asked, throwPieces);
            return;
        }

        throwPieces?.Invoke(null, asked);
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;

            foreach (var bandle in _resourceParticleBandles)
                bandle.ReportVanished();

            foreach (var bandle in _resourcesLootableBandles)
                bandle.ReportVanished();
        }
    }

    /// <summary>The player may never come back to the pieces that still lie about, so they go straight into the wallet.</summary>
    private void Settle()
    {
        foreach (var bandle in _resourceParticleBandles)
            bandle.Settle();

        foreach (var bandle in _resourcesLootableBandles)
            bandle.Settle();
    }
}
