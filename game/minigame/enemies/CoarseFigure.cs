namespace Game.MiniGame;

/// <summary>Puts together the figure that stands in for a road zombie from afar, and moves it with the fine one's bones.</summary>
public sealed class CoarseFigure : Component
{
    [Authored, FillsItself] private readonly ModelRenderer _renderer = null!;
    [Authored] private readonly ModelRenderer _fine = null!;
    [Authored] private readonly List<Model> _parts = [];

    protected override void OnCreate()
    {
        _renderer.Join(_parts);
        _renderer.ShareBones(_fine);
    }
}
