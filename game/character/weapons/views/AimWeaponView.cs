using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Pulls the trigger whenever an enemy stands before the character.</summary>
public sealed class AimWeaponView(WeaponModel model, CharacterController character, AimPoint muzzle) : View<WeaponModel>(model)
{
    protected override void OnSubscribeEvents() => Model.OnAiming += OnAiming;

    protected override void OnUnsubscribeEvents() => Model.OnAiming -= OnAiming;

    private void OnAiming()
    {
        // From the middle of the character, because hands sway.
        var body = character.GetTransform();
        var origin = body.Position with { Y = muzzle.GetWorldPosition.Y };

        if (character.World.Physics.Ray(origin, body.Forward, float.PositiveInfinity, GameConfig.Instance.Character.Overlap.Layer, out var hit))
            Model.CallShootEvent(new Aim(origin, body.Forward, hit.Distance));
    }
}
