namespace Game.Entity;

/// <summary>Shows a notice while the player stands at something whose time has not come: a closed part of the map, or a sleeping enemy.</summary>
public sealed class ComingSoonController : BaseController<ComingSoonModel, ComingSoonView>;

public abstract class ComingSoonView : Initiable<ComingSoonModel>;
