namespace Game.Core;

/// <summary>Can be shown and hidden, with everything below it.</summary>
public abstract class Switchable : Component
{
    public void Activate() => Object.SetActive(true);

    public void Deactivate() => Object.SetActive(false);
}
