namespace Engine;

/// <summary>Cuts its rectangle out of the <see cref="Cover"/> above it.</summary>
public sealed class Hole : UiComponent
{
    private Cover? _cover;

    /// <summary>The radius of the corners; half the size makes it round.</summary>
    [Authored]
    public float Radius { get; set; } = 1000;

    protected internal override void OnEnable()
    {
        _cover = Object.GetInParents<Cover>(includeInactive: true)
            ?? throw new InvalidOperationException($"{this} has nothing to cut. Put it below an object with a {nameof(Cover)}.");
        _cover.Add(this);
    }

    protected internal override void OnDisable() => _cover?.Remove(this);
}
