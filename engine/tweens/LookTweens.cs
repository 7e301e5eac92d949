namespace Engine;

/// <summary>Something with an opacity from 0 to 1 that tweens can fade.</summary>
public interface IFading
{
    float Alpha { get; set; }
}

/// <summary>Something with a colour that tweens can change and fade.</summary>
public interface ITinted : IFading
{
    Color Color { get; set; }

    float IFading.Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }
}

/// <summary>Changes the colour and opacity of images, texts, groups and sprites.</summary>
public static class LookTweens
{
    public static Tween TweenAlpha<T>(this T target, float to, float seconds, float? from = null) where T : Component, IFading =>
        target.World.Tweens.Value<IFading, float>(target, static t => t.Alpha, static (t, value) => t.Alpha = value, to, seconds, from);

    public static Tween TweenColor<T>(this T target, Color to, float seconds, Color? from = null) where T : Component, ITinted =>
        target.World.Tweens.Value<ITinted, Color>(target, static t => t.Color, static (t, value) => t.Color = value, to, seconds, from);
}
