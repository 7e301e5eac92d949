namespace Game.UI;

/// <summary>A button of the debug menu that does its work by itself.</summary>
public abstract class CheatButton : BaseButton
{
    protected abstract void Cheat();

    protected override void OnEnable() => Subscribe(Cheat);

    protected override void OnDisable()
    {
        base.OnDisable();
        UnsubscribeAll();
    }
}
