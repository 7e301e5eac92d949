namespace Game.UI;

/// <summary>A hand that shows what to press.</summary>
public sealed class HandTutorial : Switchable
{
    [Authored, FillsItself] private readonly HandAnimator _handAnimator = null!;

    /// <param name="isFreeParent">The hand stays where it is when the target moves away.</param>
    public void PlayPressAt(UiRect rect, bool isFreeParent)
    {
        var parent = Transform.Parent;
        Transform.SetParent(rect);
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalScale = Vector3.One;

        if (isFreeParent)
            Transform.SetParent(parent);

        _handAnimator.Press();
    }
}
