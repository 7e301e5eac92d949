namespace Game.Entity;

/// <summary>Leaps up to whoever takes it, and is gone.</summary>
public sealed class LeapPickUpView : GeneralPickUpView
{
    [Authored] private readonly float _height = 0.9f;
    [Authored] private readonly float _seconds = 0.3f;

    public override void OnSubscribeEvents() => Model.OnPickedUp += Leap;

    private void Leap()
    {
        Transform.TweenLocalY(Transform.LocalPosition.Y + _height, _seconds).Ease(Ease.OutQuad);
        Transform.TweenScale(0, _seconds).Ease(Ease.InBack);
    }
}
