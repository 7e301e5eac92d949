namespace Game.NPCs;

/// <summary>A state of a person. It leaves by asking the model for another one.</summary>
public abstract class BaseNPCState<T>(T model) : BaseState where T : BaseNPCModel
{
    protected T model { get; } = model;
}
