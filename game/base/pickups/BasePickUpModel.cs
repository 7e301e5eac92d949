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

public sealed class PistolPickUpModel : BasePickUpModel;

public sealed class ToollPickUpModel : BasePickUpModel;
