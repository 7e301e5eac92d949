namespace Engine;

/// <summary>
/// Lays a colour over all models of its object and below: a flash when something is hit, or the shape of a figure that
/// scenery hides. The component's own switch turns it on and off.
/// </summary>
public sealed class Highlight : Component
{
    private readonly List<ModelRenderer> _renderers = [];

    [Authored]
    public Color Color { get; set; } = Color.White;

    /// <summary>How much of the colour covers the models, from 0 to 1.</summary>
    [Authored]
    public float Overlay { get; set; }

    /// <summary>Instead of covering the models, shows them through scenery that hides them, tinted with this colour.</summary>
    [Authored]
    public bool ShowsHidden { get; set; }

    /// <summary>Finds the models anew. Call it when renderers were added below the object.</summary>
    public void Refresh()
    {
        Release();

        if (!IsRunning)
            return;

        Object.GetAllInChildren(_renderers, includeInactive: true);

        foreach (var renderer in _renderers)
            renderer.Highlights.Add(this);
    }

    protected internal override void OnEnable() => Refresh();

    protected internal override void OnDisable() => Release();

    private void Release()
    {
        foreach (var renderer in _renderers)
            renderer.Highlights.Remove(this);

        _renderers.Clear();
    }
}
