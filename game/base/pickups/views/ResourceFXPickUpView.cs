namespace Game.Entity;

/// <summary>Gives a bundle's particles the material of the resource that it holds.</summary>
public sealed class ResourceFXPickUpView : ResourcePickUpView
{
    [Authored, FillsItself] private readonly ParticleSystem _fx = null!;

    public override void OnInitializing() => Show();

    public override void OnSubscribeEvents() => Model.OnResourceChange += Show;

    public override void OnUnsubscribeEvents() => Model.OnResourceChange -= Show;

    private void Show() => _fx.Material = Model.Resource.Data.VFXMaterial;
}
