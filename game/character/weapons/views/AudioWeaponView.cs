using Game.MVC;

namespace Game.Entity.Guns;

public sealed class AudioWeaponView(WeaponModel model, SoundPackData soundPack) : View<WeaponModel>(model)
{
    protected override void OnSubscribeEvents() => Model.OnShooted += OnShooted;

    protected override void OnUnsubscribeEvents() => Model.OnShooted -= OnShooted;

    private void OnShooted(Gun gun)
    {
        if (gun.AudioDelay > 0)
            PlayLater(gun);
        else
            soundPack.PlayAny(gun.Audio);
    }

    private void PlayLater(Gun gun) => gun.World.Tweens.Call(gun.AudioDelay, () => soundPack.PlayAny(gun.Audio)).Real();
}
