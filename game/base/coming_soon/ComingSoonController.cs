namespace Game.Entity;

/// <summary>Shows a notice when the player walks up to a part of the map that is not open yet.</summary>
public sealed class ComingSoonController : BaseController<ComingSoonModel, ComingSoonView>;

public abstract class ComingSoonView : Initiable<ComingSoonModel>;
