using System.Numerics;

namespace Engine;

/// <summary>Chooses a number between two ends by dragging, or by a touch anywhere on it.</summary>
public sealed class Slider : Control, IPointerDown, IPointerDrag
{
    private float _min;
    private float _max = 1;
    private float _value;

    public event Action<float>? Changed;

    /// <summary>Changing an end moves a value that would lie outside, and tells so.</summary>
    [Authored]
    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Value = _value;
        }
    }

    [Authored]
    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Value = _value;
        }
    }

    [Authored]
    public bool WholeNumbers { get; set; }

    [Authored]
    public float Value
    {
        get => _value;
        set
        {
            var before = _value;
            SetQuietly(value);

            if (_value != before)
                Changed?.Invoke(_value);
        }
    }

    /// <summary>The filled part of the track; its <see cref="Image.Fill"/> follows the value.</summary>
    [Authored]
    public Image? Bar { get; set; }

    [Authored]
    public UiRect? Knob { get; set; }

    /// <summary>Sets the value without raising the event.</summary>
    public void SetQuietly(float value)
    {
        value = Math.Clamp(value, Math.Min(Min, Max), Math.Max(Min, Max));
        _value = WholeNumbers ? Maths.Round(value) : value;
        Show();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Follow(pointer);

    void IPointerDrag.OnDragStart(PointerEvent pointer) { }

    void IPointerDrag.OnDrag(PointerEvent pointer) => Follow(pointer);

    /// <summary>In a slow frame a finger both moves and lets go.</summary>
    void IPointerDrag.OnDragEnd(PointerEvent pointer) => Follow(pointer);

    protected internal override void OnEnable() => Show();

    private void Follow(PointerEvent pointer)
    {
        if (!IsInteractable)
            return;

        var place = Rect.PointFromWorld(new Vector3(pointer.Position, 0)).X - Rect.Area.Min.X;
        Value = Maths.Lerp(Min, Max, place / Math.Max(Rect.Width, 1));
    }

    private void Show()
    {
        var share = Max == Min ? 0 : (_value - Min) / (Max - Min);

        if (Bar is not null)
            Bar.Fill = share;

        if (Knob is null)
            return;

        Knob.AnchorMin = Knob.AnchorMax = new Vector2(share, 0.5f);
        Knob.AnchoredPosition = Knob.AnchoredPosition with { X = 0 };
    }
}
