namespace Game.NPCs;

/// <summary>Lets a preset name a companion of any kind.</summary>
public sealed class NPCSetter : Component, IChecked
{
    public INPC NPC => Get<INPC>()!;

    void IChecked.Check(ContentCheck check) =>
        check.That(Get<INPC>() is not null, nameof(NPC), "is missing. Put the setter beside a companion's controller.");
}
