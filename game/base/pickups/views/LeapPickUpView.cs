namespace Game.Entity;

/// <summary>Lets the pick-up leap up to the character and vanish when it is taken.</summary>
public sealed class LeapPickUpView : GeneralPickUpView
{
    [Authored] private readonly float _height = 0.9f;
    [Authored] private readonly float _seconds = 0.3f;

    public override void OnSubscribeEvents() => Model.OnPickedUp += Leap;

    public override void OnUnsubscribeEvents() => Model.OnPickedUp -= Leap;

    private void Leap()
    {
        Transform.TweenLocalY(Transform.LocalPosition.Y + _height, _seconds).Ease(Ease.OutQuad);
        Transform.TweenScale(0, _seconds).Ease(Ease.InBack);
    }
}
