namespace Game.Entity;

/// <summary>Base of the views of one kind of pick-up.</summary>
public abstract class BasePickUpView<T> : Initiable<T> where T : BasePickUpModel;

/// <summary>Base of the views that serve pick-ups of every kind.</summary>
public abstract class GeneralPickUpView : BasePickUpView<BasePickUpModel>;

public abstract class ResourcePickUpView : BasePickUpView<ResourcePickUpModel>;

public abstract class PistolPickUpView : BasePickUpView<PistolPickUpModel>;

public abstract class ToolPickUpView : BasePickUpView<ToollPickUpModel>;
