namespace Game.Shelter;

/// <summary>A step of an action chain: the object grows into view.</summary>
public sealed class Appearance : Component, IAction
{
    private const float Seconds = 0.33f;

    public static void Grow(Transform target)
    {
        target.LocalScale = Vector3.Zero;
        target.TweenScale(1, Seconds).Ease(Ease.OutBack);
    }

    public void DoAction() => Grow(Transform);

    public void DoActionImmediately() { }
}
