namespace Game.UI;

/// <summary>A word with dots that come and go.</summary>
internal static class LoadingText
{
    /// <param name="dotsSpeed">Dots a second; after the third one they begin anew.</param>
    public static void Write(Label text, LocalizationObject word, float dotsSpeed) =>
        text.Text = word.TryGetLocalization(getDefault: true).Text + new string('.', (int)(text.World.Time.Now * dotsSpeed % 4));
}
