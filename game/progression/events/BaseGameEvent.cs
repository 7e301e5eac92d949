namespace Game.Core;

/// <summary>A scripted scene that plays once.</summary>
public abstract class BaseGameEvent : Component
{
    public abstract void Apply();
}
