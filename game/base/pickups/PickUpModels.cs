namespace Game.Entity;

public abstract class BasePickUpModel : BaseModel
{
    /// <summary>The player has touched it.</summary>
    public event Action? OnPickedUp;

    /// <summary>Saved games know the object by it.</summary>
    [Authored]
    public uint ID { get; private set; }

    public void CallPickedUpEvent() => OnPickedUp?.Invoke();

    public void RegisterID(uint id) => ID = id;
}

public sealed class ResourcePickUpModel : BasePickUpModel
{
    public event Action? OnResourceChange;

    /// <summary>What is in the bundle.</summary>
    [Authored]
    public ResourceCapacity Resource { get; set; }

    public void CallOnResourceChange() => OnResourceChange?.Invoke();
}

public sealed class PistolPickUpModel : BasePickUpModel;

public sealed class ToollPickUpModel : BasePickUpModel;
