namespace Game.UI;

/// <summary>The skip panel's advert button, which shows one of three faces.</summary>
public sealed class SkipAdvButton : BaseButton
{
    [Authored] private readonly SceneObject _skipLimitedVar = null!;
    [Authored] private readonly SceneObject _skipNowVariant = null!;
    [Authored] private readonly SceneObject _skipFreeVariant = null!;
    [Authored] private readonly Label _minText = null!;

    /// <summary>The advert shortens the timer, but time will remain.</summary>
    public void SkipLimitedMode()
    {
        if (!_skipLimitedVar.IsSwitchedOn)
            _minText.Text = $"{(int)Vantrel.remoteConfig.TimeSkip.TotalMinutes}M";

        Show(_skipLimitedVar);
    }

    public void SkipNowMode() => Show(_skipNowVariant);

    public void SkipFreeMode() => Show(_skipFreeVariant);

    private void Show(SceneObject face)
    {
        _skipLimitedVar.SetActive(face == _skipLimitedVar);
        _skipNowVariant.SetActive(face == _skipNowVariant);
        _skipFreeVariant.SetActive(face == _skipFreeVariant);
    }
}
