namespace Game.Entity;

/// <summary>Something that others only switch on and off.</summary>
public sealed class ActivatableObject : Component
{
    public void Activate() => Object.SetActive(true);

    public void Deactivate() => Object.SetActive(false);
}
