/*
 * Places the renderers that the model reports into the detail group, near at level 0 and far at
 * level 1, so both levels must exist.
 */
namespace Game.Entity;

/// <summary>Shows the coarse figure from far away.</summary>
public sealed class LODEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly DetailGroup _lodGroup = null!;

    public override void OnSubscribeEvents() => Model.OnLODInit += OnLODInit;

    private void OnLODInit(ModelRenderer near, ModelRenderer far)
    {
        _lodGroup.Levels[0].Renderers = [near];
        _lodGroup.Levels[1].Renderers = [far];
    }
}
