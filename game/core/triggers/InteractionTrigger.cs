namespace Game.Entity;

/// <summary>The plain zone of a place that the player walks up to.</summary>
public sealed class InteractionTrigger : BaseInteractionTrigger;
