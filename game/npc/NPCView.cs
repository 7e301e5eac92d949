using Game.MVC;

namespace Game.NPCs;

/// <summary>One aspect of a person.</summary>
public abstract class NPCView<T>(T model) : View<T>(model) where T : BaseNPCModel;
