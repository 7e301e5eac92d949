namespace Game.Entity;

/// <summary>The end of a list: it never completes. With a target of 0 the card shows its coming-soon look.</summary>
public sealed class CoomingSoonTask : BaseTask;
