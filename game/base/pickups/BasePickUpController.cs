/*
 * Connects a pickup's model with the save and with outside listeners. After the first frame,
 * Restore destroys an object whose ID the save already holds. Otherwise the model's OnPickedUp
 * leads to the ID being recorded, the destruction being scheduled and OnPickUp being raised.
 */
namespace Game.Entity;

/// <summary>
/// Gives access to a pickup's ID without the type arguments of its controller.
/// </summary>
public interface IPickUpID : IIDSettable;

/// <summary>An object that is collected when the player walks into it. The save keeps it from coming back.</summary>
public abstract class BasePickUpController<T, K> : GeneralViewsController<T, K, BasePickUpModel>, IPickUpID
    where T : BasePickUpModel, new()
    where K : BasePickUpView<T>
{
    public event Action? OnPickUp;

    public bool IsPickedUp { get; private set; }

    public uint GetID() => model.ID;

    public void SetID_Editor(uint id) => model.RegisterID(id);

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnPickedUp -= OnPickedUp;
    }

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnPickedUp += OnPickedUp;
    }

    protected override void OnControllerStart() => Run(Restore());

    private IEnumerator<Wait> Restore()
    {
        yield return Wait.EndOfFrame;

        if (PickUpSaveHandler.IsContains(model.ID))
            Object.Destroy();
    }

    private void OnPickedUp()
    {
        PickUpSaveHandler.AddID(model.ID);
        Object.Destroy(GameConfig.Instance.Other.PickUp.SelfDestoyDelay);
        // Listeners run while IsPickedUp is still false, so a progress check made from within this
        // event still counts the pickup.
        OnPickUp?.Invoke();
        IsPickedUp = true;
    }
}
