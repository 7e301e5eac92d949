using Game.UI;

namespace Game.Shelter;

/// <summary>A step of an action chain: hides the object with its own animation.</summary>
public sealed class Disable : Component, IAction
{
    public void DoAction() => Object.SetInactiveWithAnimation();

    public void DoActionImmediately() => Object.SetActive(false);
}
