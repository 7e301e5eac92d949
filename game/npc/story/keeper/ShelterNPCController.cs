using Game.MVC;

namespace Game.NPCs;

/// <summary>The keeper of the shelter, who has a word for the player each time he passes.</summary>
public sealed class ShelterNPCController : Controller<ShelterNPCModel>
{
    [Authored] private readonly ShelterNPCInspector _inspector = new();

    protected override void ModelInitialize() => model = new ShelterNPCModel(_inspector.NPCData);

    protected override void ViewsInitialize()
    {
        InitializeView(new InteractionShelterNPCView(model!, _inspector.CharacterTrigger));
        InitializeView(new ShelterNPCStateSwitcher(model!, _inspector));
    }
}

[Authored]
public sealed class ShelterNPCInspector
{
    public NPCData NPCData { get; init; } = null!;

    public CharacterNPCTrigger CharacterTrigger { get; init; } = null!;

    public Animator Animator { get; init; } = null!;

    /// <summary>Carries the phrase bubble.</summary>
    public Canvas PhraseCanvas { get; init; } = null!;
}
