namespace Game.MiniGame;

/// <summary>Fades the image on its object in and out again, to hide a film's jump in time.</summary>
public sealed class DipToBlack : Component
{
    [Authored, FillsItself] private readonly Image _cover = null!;

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _fadeIn = 0.5f, _hold = 0.4f, _fadeOut = 1;

    private Tween _dip;

    public void Play()
    {
        _dip.Kill();
        _dip = World.Tweens.Sequence().Append(World.Tweens.Float(0, 1, _fadeIn, Cover)).Wait(_hold).Append(World.Tweens.Float(1, 0, _fadeOut, Cover));
    }

    protected override void OnDisable() => _dip.Kill();

    private void Cover(float alpha) => _cover.Color = _cover.Color.WithAlpha(alpha);
}
