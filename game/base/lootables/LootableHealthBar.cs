namespace Game.Entity;

/// <summary>A lootable's health bar: it lies in the screen's canvas and follows a place of the world.</summary>
public sealed class LootableHealthBar : BaseHealthBar
{
    private Routine? _anchor;

    /// <summary>Stays over the place until <see cref="RemoveAnchor"/>.</summary>
    public void SetAnchor(Vector3 point, UiRect canvas)
    {
        RemoveAnchor();
        _anchor = Run(Anchor(point, canvas));
    }

    public void RemoveAnchor()
    {
        Stop(_anchor);
        _anchor = null;
    }

    private IEnumerator<Wait> Anchor(Vector3 point, UiRect canvas)
    {
        var place = (UiRect)Transform;

        while (true)
        {
            place.AnchoredPosition = Converter.ConvertWorldPositionToCanvas(point, canvas).AsVector2();
            yield return Wait.EndOfFrame;
        }
    }
}
