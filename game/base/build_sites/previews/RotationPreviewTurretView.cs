namespace Game.Entity;

/// <summary>Turns the preview the way the turret will look.</summary>
public sealed class RotationPreviewTurretView : PreviewObjectView
{
    public override void OnSubscribeEvents() => Model.OnRotateToDirection += Rotate;

    public override void OnUnsubscribeEvents() => Model.OnRotateToDirection -= Rotate;

    private void Rotate(Vector3 direction) => Transform.Rotation = Maths.LookRotation(direction);
}
