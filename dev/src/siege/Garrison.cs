using Game.NPCs;

namespace Dev;

/// <summary>Keeps the three companions below it on guard, as in a wave that never ends.</summary>
public sealed class Garrison : Component
{
    [Authored, FillsItself] private readonly ShooterNPCController _rowan = null!;
    [Authored, FillsItself] private readonly SkylerNPCController _skyler = null!;
    [Authored, FillsItself] private readonly SohaNPCController _soha = null!;

    public IReadOnlyList<NPCModel> Companions => [_rowan.Model, _skyler.Model, _soha.Model];

    protected override void OnStart()
    {
        foreach (var companion in Companions)
            companion.WaveMode();
    }
}
