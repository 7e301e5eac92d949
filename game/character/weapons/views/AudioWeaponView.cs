/*
 * Plays a sound from the inspector's pack on the gun that has just fired, at once or after that
 * gun's own delay.
 */
using Game.MVC;

namespace Game.Entity.Guns;

public sealed class AudioWeaponView(WeaponModel model, WeaponInspector inspector) : View<WeaponModel>(model)
{
    protected override void OnSubscribeEvents() => Model.OnShooted += OnShooted;

    protected override void OnUnsubscribeEvents() => Model.OnShooted -= OnShooted;

    private void OnShooted(Gun gun)
    {
        if (gun.AudioDelay > 0)
            PlayLater(gun);
        else
            Play(gun);
    }

    private void PlayLater(Gun gun) => gun.World.Tweens.Call(gun.AudioDelay, () => Play(gun)).Real();

    /// <summary>
    /// Pitch and sound are picked when this runs, so a delayed shot picks them after its delay.
    /// </summary>
    private void Play(Gun gun)
    {
        gun.Audio.Pitch = inspector.PitchRange.Pick(gun.World.Random);
        inspector.SoundPack.PlayAny(gun.Audio);
    }
}
