namespace Game;

/// <summary>
/// Offers the outside services that the publisher's layer is built on. To plug in a real one, put a component with its
/// interface on this object in place of the stand-in.
/// </summary>
public sealed class PublisherInstaller : Component, IInstaller
{
    [Authored, FillsItself] private readonly IHostApplication _host = null!;
    [Authored, FillsItself] private readonly IAttributionService _attribution = null!;
    [Authored, FillsItself] private readonly IAdMediation _mediation = null!;
    [Authored, FillsItself] private readonly IAdScreening _screening = null!;
    [Authored, FillsItself] private readonly IAddOnNetwork _addOnNetwork = null!;
    [Authored, FillsItself] private readonly IProductCatalogue _catalogue = null!;

    public void InstallBindings(Container container)
    {
        container.Bind<IHostApplication>().To(_host);
        container.Bind<IAttributionService>().To(_attribution);
        container.Bind<IAdMediation>().To(_mediation);
        container.Bind<IAdScreening>().To(_screening);
        container.Bind<IAddOnNetwork>().To(_addOnNetwork);
        container.Bind<IProductCatalogue>().To(_catalogue);
    }
}
