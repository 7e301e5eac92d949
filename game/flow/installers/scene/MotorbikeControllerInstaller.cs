/*
 * Binds the scene's motorbike, which NextWaveInvitation among others gets by injection.
 */
namespace Game.Core;

public sealed class MotorbikeControllerInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly MotorbikeController _motorbike = null!;

    public void InstallBindings(Container container) => container.Bind<MotorbikeController>().To(_motorbike);
}
