namespace Game.Entity;

/// <summary>The trader's window is open while the player stands at his cart. He draws offers for it, but no trade is ever made.</summary>
public sealed class TraiderController : BaseController<TraiderModel, TraiderView>;

public abstract class TraiderView : Initiable<TraiderModel>;
