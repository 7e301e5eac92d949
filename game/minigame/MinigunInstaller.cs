/*
 * Binds the gun's aiming and shooting components, from the same object, beside the controller that
 * the base class binds.
 */
namespace Game.MiniGame;

public sealed class MinigunInstaller : OwnComponentInstaller<MinigunController>
{
    public override void InstallBindings(Container container)
    {
        base.InstallBindings(container);
        container.Bind<AimController>().To(Get<AimController>());
        container.Bind<ShootingController>().To(Get<ShootingController>());
    }
}
