namespace Engine;

/// <summary>The components of an element that drawing and touching ask for in every frame.</summary>
internal sealed class UiParts
{
    private int _componentCount = -1;
    private bool _handlesPointer;

    /// <summary>In the order in which they were enabled.</summary>
    public List<Graphic> Graphics { get; } = [];

    public Canvas? Canvas { get; set; }

    public CanvasGroup? Group { get; set; }

    public UiMotion Motion { get; } = new();

    /// <summary>Cuts off what sticks out of the rectangle.</summary>
    public bool Clips { get; set; }

    /// <summary>How far the element and all below it are drawn under their place: a pressed button sinks.</summary>
    public float Sink { get; set; }

    /// <summary>A finger drags from here to what lies beneath. The element takes no touches until it is lifted.</summary>
    public bool LetsThrough { get; set; }

    public bool HandlesPointer(SceneObject owner)
    {
        if (_componentCount != owner.Components.Count)
        {
            _componentCount = owner.Components.Count;
            _handlesPointer = owner.Get<IPointerHandler>() is not null;
        }

        return _handlesPointer && !LetsThrough;
    }
}
