namespace Game;

/// <summary>A step of something that a scene plays when it is told to.</summary>
public interface IAction
{
    void DoAction();

    /// <summary>Puts the step's end state in place at once.</summary>
    void DoActionImmediately();
}

/// <summary>Several steps, played in order within one call.</summary>
public sealed class ActionChain : Component, IAction
{
    [Authored]
    private readonly List<IAction?> chain = [];

    public void DoAction()
    {
        foreach (var step in chain)
            step?.DoAction();
    }

    public void DoActionImmediately()
    {
        foreach (var step in chain)
            step?.DoActionImmediately();
    }
}
