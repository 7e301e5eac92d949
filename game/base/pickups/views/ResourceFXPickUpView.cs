namespace Game.Entity;

/// <summary>Wears what is in it.</summary>
public sealed class ResourceFXPickUpView : ResourcePickUpView
{
    [Authored, FillsItself] private readonly ParticleSystem _fx = null!;

    public override void OnInitializing() => Show();

    public override void OnSubscribeEvents() => Model.OnResourceChange += Show;

    public override void OnUnsubscribeEvents() => Model.OnResourceChange -= Show;

    private void Show() => _fx.Material = Model.Resource.Data.VFXMaterial;
}
