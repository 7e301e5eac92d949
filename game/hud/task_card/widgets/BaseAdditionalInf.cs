namespace Game.UI;

/// <summary>The contents of the line under the task card. The line's panel comes and goes with them.</summary>
public abstract class BaseAdditionalInf : Component
{
    [Authored] private readonly SceneObject _parent = null!;

    public void Activate()
    {
        Object.SetActive(true);
        _parent.SetActive(true);
    }

    public void Deactivate()
    {
        _parent.SetActive(false);
        Object.SetActive(false);
    }
}
