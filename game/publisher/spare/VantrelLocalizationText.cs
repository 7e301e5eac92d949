namespace Game;

public enum TextTransformation
{
    AsIs,
    ToLower,
    ToUpper,
}

/// <summary>Shows one of the publisher's texts in the label beside it. Without that text, the label keeps its own.</summary>
public sealed class VantrelLocalizationText : Component
{
    [Authored] private readonly string _key = "";
    [Authored] private readonly TextTransformation _textTransformation;

    protected override void OnStart()
    {
        var text = VantrelLocalization.GetLocalizedText(_key);

        if (VantrelLocalization.keyNotFound)
            return;

        if (!TryGet<Label>(out var label))
        {
            World.Log.Error("No Text component attached!!");
            return;
        }

        label.Text = _textTransformation switch
        {
            TextTransformation.ToLower => text.ToLower(World.Device.Language),
            TextTransformation.ToUpper => text.ToUpper(World.Device.Language),
            _ => text,
        };
    }
}
