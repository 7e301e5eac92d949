namespace Game.Entity;

/// <summary>Puts the figure together from parts, once for all lives. They become one model, so that a crowd is drawn quickly.</summary>
public sealed class MeshCombineEnemyView : GeneralEnemyView
{
    [Authored] private readonly ModelRenderer _near = null!;

    /// <summary>Moves with the near one's bones.</summary>
    [Authored] private readonly ModelRenderer _far = null!;
    [Authored] private readonly List<BakingUnit> _bakingUnit = [];

    /// <summary>Each enemy's size is drawn from this range.</summary>
    [Authored] private readonly FloatRange _sizes = new(0.93f, 1.07f);

    public override void OnSubscribeEvents() => Model.OnBakingPresetSet += OnBakingPresetSet;

    private void OnBakingPresetSet(BakingPreset preset)
    {
        var parts = _bakingUnit.FindAll(unit => preset.IDs.Exists(unit.IsIDEquals));

        if (parts.Count == 0)
            throw new InvalidOperationException($"{Object} has none of the parts of {preset}. Add them to its baking units.");

        _near.Join(parts.ConvertAll(static part => part.Near));
        _far.Join(parts.ConvertAll(static part => part.Far));
        _far.ShareBones(_near);
        _near.Transform.LocalScale = new Vector3(_sizes.Pick(World.Random));
        Model.CallLODInitEvent(_near, _far);
    }
}
