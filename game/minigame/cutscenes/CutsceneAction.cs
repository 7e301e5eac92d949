namespace Game.MiniGame;

/// <summary>One step in the lists of a <see cref="CutsceneAnimator"/>.</summary>
public abstract class CutsceneAction : Component
{
    public abstract void Execute();
}
