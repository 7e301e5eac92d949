using System.Numerics;

namespace Engine;

/// <summary>Renderers that show a figure within a distance from the camera.</summary>
[Authored]
public sealed class DetailLevel
{
    /// <summary>Metres up to which this level is shown at medium quality. The last level is shown beyond that, too.</summary>
    public float UpTo { get; set; }

    public List<ModelRenderer> Renderers { get; set; } = [];
}

/// <summary>Shows one of several renderings of the same figure: a fine one nearby, coarser ones far away.</summary>
public sealed class DetailGroup : Component
{
    /// <summary>From the finest to the coarsest.</summary>
    [Authored]
    public List<DetailLevel> Levels { get; set; } = [];

    protected internal override void OnAfterFrame()
    {
        var distance = Vector3.Distance(World.Cameras.Pose.Position, Transform.Position);
        var stretch = World.Drawing.Quality switch { Quality.Low => 0.5f, Quality.High => 2, _ => 1 };
        var shown = 0;

        while (shown < Levels.Count - 1 && distance > Levels[shown].UpTo * stretch)
            shown++;

        Show(shown);
    }

    protected internal override void OnDisable() => Show(null);

    /// <summary>Hides every level but one; with none chosen, all are shown.</summary>
    private void Show(int? shown)
    {
        for (var i = 0; i < Levels.Count; i++)
        {
            foreach (var renderer in Levels[i].Renderers)
                renderer.IsReplaced = shown is { } level && level != i;
        }
    }
}
