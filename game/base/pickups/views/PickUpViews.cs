namespace Game.Entity;

/// <summary>Shows one thing of a pick-up.</summary>
public abstract class BasePickUpView<T> : Initiable<T> where T : BasePickUpModel;

/// <summary>For pick-ups of every kind.</summary>
public abstract class GeneralPickUpView : BasePickUpView<BasePickUpModel>;

public abstract class ResourcePickUpView : BasePickUpView<ResourcePickUpModel>;

public abstract class PistolPickUpView : BasePickUpView<PistolPickUpModel>;

public abstract class ToolPickUpView : BasePickUpView<ToollPickUpModel>;
