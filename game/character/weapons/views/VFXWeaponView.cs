using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>What a shot does to the gun: fire from the muzzle, an empty shell, a kick. And the glow of multiplied damage.</summary>
public sealed class VFXWeaponView(WeaponModel model, IReadOnlyList<Gun> guns) : View<WeaponModel>(model)
{
    private const float _kickDuration = 0.04f;
    private const float _returnDuration = 0.15f;

    protected override void OnInitialized() => SetMultiplyFX(false);

    protected override void OnSubscribeEvents()
    {
        Model.OnShow += OnMultiplyStatusUpdated;
        Model.OnMultiplyStatusUpdated += OnMultiplyStatusUpdated;
        Model.OnShooted += OnShooted;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnMultiplyStatusUpdated;
        Model.OnMultiplyStatusUpdated -= OnMultiplyStatusUpdated;
        Model.OnShooted -= OnShooted;
    }

    private void OnMultiplyStatusUpdated() => SetMultiplyFX(Model.IsMultiply);

    private void SetMultiplyFX(bool isShown)
    {
        foreach (var gun in guns)
            gun.MultiplyFX.Object.SetActive(isShown);
    }

    private static void OnShooted(Gun gun)
    {
        gun.MuzzleShoot.Play();
        gun.Bullets.Emit(1);
        gun.World.Tweens.Kill(gun.Mesh);
        gun.Mesh.TweenLocalZ(-gun.Kick, _kickDuration);
        gun.Mesh.TweenLocalZ(0, _returnDuration).After(_kickDuration);
    }
}
