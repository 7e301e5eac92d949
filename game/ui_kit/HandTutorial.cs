namespace Game.UI;

/// <summary>A hand that shows what to press.</summary>
public sealed class HandTutorial : Switchable
{
    [Authored, FillsItself] private readonly HandAnimator _handAnimator = null!;

    private Routine? _appearance;

    /// <summary>Lets the hand appear at a target after a moment, and stay with it.</summary>
    /// <param name="asker">The hand doesn't appear if this component is disabled meanwhile.</param>
    public void PressSoonAt(UiRect rect, Component asker)
    {
        _appearance?.Stop();
        _appearance = asker.Run(PressLater(rect));
    }

    /// <summary>Takes the hand away, also one that is still to appear.</summary>
    public void Hide()
    {
        _appearance?.Stop();
        Deactivate();
    }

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

    private IEnumerator<Wait> PressLater(UiRect rect)
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);
        Activate();
        PlayPressAt(rect, isFreeParent: false);
    }
}
