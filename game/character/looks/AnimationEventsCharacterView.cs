namespace Game.Entity;

/// <summary>
/// Passes on what the clips of the character's animator call, such as the moment of a blow. Put it beside the animator.
/// </summary>
public sealed class AnimationEventsCharacterView : CharacterView
{
    public void Loot() => Model.CallLootEvent();

    public void CritLoot() => Model.CallCritLootEvent();

    public void LootHitOver() => Model.CallLootHitOverEvent();

    public void ActivateLoot() => Model.CallActivateLootEvent();

    public void DeactivateLoot() => Model.CallDeactivateLootEvent();

    public void LootFailedHit() => Model.CallLootFailedHitEvent();

    public void LootFailedOver() => Model.CallLootFailedOverEvent();

    public void Step() => Model.CallStepEvent();
}
