namespace Game.MiniGame;

/// <summary>Binds the component of a class that sits on the installer's own object.</summary>
public abstract class OwnComponentInstaller<T> : Component, IInstaller where T : Component
{
    public virtual void InstallBindings(Container container) => container.Bind<T>().To(Get<T>());
}

public sealed class EnemyManagerInstaller : OwnComponentInstaller<EnemyManager>;

public sealed class HelicopterInstaller : OwnComponentInstaller<HelicopterController>;

public sealed class MotorcycleInstaller : OwnComponentInstaller<MotorcycleController>;
