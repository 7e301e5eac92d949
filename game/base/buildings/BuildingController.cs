namespace Game.Entity;

/// <summary>A building that the player can walk into.</summary>
public sealed class BuildingController : BaseController<BuildingModel, BuildingView>;

public abstract class BuildingView : Initiable<BuildingModel>;

public sealed class BuildingTrigger : BaseInteractionTrigger;
