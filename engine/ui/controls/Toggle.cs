using System.Numerics;

namespace Engine;

/// <summary>Is on or off. Its knob slides from one side of its rectangle to the other.</summary>
public sealed class Toggle : Control, IPointerClick
{
    private const float SlideSeconds = 0.12f;

    private bool _isOn;
    private float _shown = -1;

    public event Action<bool>? Changed;

    [Authored]
    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;

            _isOn = value;
            Changed?.Invoke(value);
        }
    }

    /// <summary>Between the knob and the edge of the rectangle.</summary>
    [Authored]
    public float Margin { get; set; } = 3;

    [Authored]
    public UiRect? Knob { get; set; }

    /// <summary>Takes one of the two colours.</summary>
    [Authored, FillsItself]
    public Graphic? Track { get; set; }

    [Authored]
    public Color OnColor { get; set; } = Color.White;

    [Authored]
    public Color OffColor { get; set; } = Color.White;

    /// <summary>Switches without raising the event.</summary>
    public void SetQuietly(bool isOn) => _isOn = isOn;

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            IsOn = !IsOn;
    }

    protected internal override void OnEnable() => Show(IsOn ? 1 : 0);

    protected internal override void OnFrame() => Show(Maths.MoveTowards(_shown, IsOn ? 1 : 0, World.Time.RealDelta / SlideSeconds));

    private void Show(float position)
    {
        if (_shown == position)
            return;

        _shown = position;

        if (Track is not null)
            Track.Color = Color.Blend(OffColor, OnColor, position);

        if (Knob is null)
            return;

        var way = Rect.Width - Knob.Width - (2 * Margin);
        Knob.AnchorMin = Knob.AnchorMax = Knob.Pivot = new Vector2(0, 0.5f);
        Knob.AnchoredPosition = new Vector2(Margin + (way * position), Knob.AnchoredPosition.Y);
    }
}
