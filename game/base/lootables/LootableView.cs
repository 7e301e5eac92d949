namespace Game.Entity;

/// <summary>
/// Shows one thing of a <see cref="LootableController"/>. Views act on their own object: the one on the model shakes the
/// model, and the colliders stay where they are.
/// </summary>
public abstract class LootableView : Initiable<LootableModel>;
