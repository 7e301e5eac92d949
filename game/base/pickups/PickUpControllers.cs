/*
 * Binds the generic pickup controller to the models and views of pistols and tools.
 */
namespace Game.Entity;

public sealed class PistolPickUpController : BasePickUpController<PistolPickUpModel, PistolPickUpView>;

public sealed class ToolPickUpController : BasePickUpController<ToollPickUpModel, ToolPickUpView>;
