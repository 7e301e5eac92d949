namespace Game.Entity;

/// <summary>A part of the map that is not open yet says so to whoever walks there.</summary>
public sealed class ComingSoonController : BaseController<ComingSoonModel, ComingSoonView>;

public abstract class ComingSoonView : Initiable<ComingSoonModel>;
