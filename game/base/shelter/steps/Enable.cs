using Game.UI;

namespace Game.Shelter;

/// <summary>A step of an action chain: shows the object with its own animation.</summary>
public sealed class Enable : Component, IAction
{
    public void DoAction() => Object.SetActiveWithAnimation();

    public void DoActionImmediately() => Object.SetActive(true);
}
