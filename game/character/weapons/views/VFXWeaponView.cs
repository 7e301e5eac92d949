/*
 * Shows on the guns what the model reports. The glow of multiplied damage is set on all guns
 * alike, and heat follows the start and end of aiming. A shot concerns just the gun that fired: it
 * gets particles, a fading flash and a kick made of two tweens.
 */
using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>What a shot does to the gun: fire from the muzzle, an empty shell, a kick, and heat. Multiplied damage glows.</summary>
public sealed class VFXWeaponView(WeaponModel model, IReadOnlyList<Gun> guns) : View<WeaponModel>(model)
{
    private const float _kickDuration = 0.04f;
    private const float _returnDuration = 0.15f;
    private const float _flashDuration = 0.08f;

    /// <summary>
    /// Starts dark whatever the model says; the next show or status event brings in the real value.
    /// </summary>
    protected override void OnInitialized() => SetMultiplyFX(false);

    protected override void OnSubscribeEvents()
    {
        Model.OnShow += OnMultiplyStatusUpdated;
        Model.OnAimStart += OnAimStart;
        Model.OnAimComplete += OnAimComplete;
        Model.OnMultiplyStatusUpdated += OnMultiplyStatusUpdated;
        Model.OnShooted += OnShooted;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnMultiplyStatusUpdated;
        Model.OnAimStart -= OnAimStart;
        Model.OnAimComplete -= OnAimComplete;
        Model.OnMultiplyStatusUpdated -= OnMultiplyStatusUpdated;
        Model.OnShooted -= OnShooted;
    }

    private void OnMultiplyStatusUpdated() => SetMultiplyFX(Model.IsMultiply);

    private void SetMultiplyFX(bool isShown)
    {
        foreach (var gun in guns)
            gun.MultiplyFX.Object.SetActive(isShown);
    }

    private void OnAimStart()
    {
        // Heat is optional, and guns without it are passed over.
        foreach (var gun in guns)
            gun.MuzzleHeat?.StartHeat();
    }

    private void OnAimComplete()
    {
        foreach (var gun in guns)
            gun.MuzzleHeat?.StartCoolDown();
    }

    private static void OnShooted(Gun gun)
    {
        gun.MuzzleShoot.Play();
        gun.Bullets.Emit(1);
        // Runs from the gun's full flash intensity down to 0, so each shot lights up anew.
        gun.World.Tweens.Value(
            gun.Flash, static lamp => lamp.Intensity, static (lamp, light) => lamp.Intensity = light, 0, _flashDuration, from: gun.FlashIntensity);

        // Kick and return take 0.19 seconds together. A faster shot finds them still running, and
        // they would pull the mesh against the new ones.
        gun.World.Tweens.Kill(gun.Mesh);
        gun.Mesh.TweenLocalZ(-gun.Kick, _kickDuration);
        // Starts when the kick ends, at 0.04 seconds. The goal is a fixed 0, so interrupted kicks
        // don't add up to an offset.
        gun.Mesh.TweenLocalZ(0, _returnDuration).After(_kickDuration);
    }
}
