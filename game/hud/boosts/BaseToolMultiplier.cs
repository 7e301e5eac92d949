namespace Game.UI;

/// <summary>A badge of a damage boost: the tool or gun that it is for, and its factor. It breathes while it is shown.</summary>
public abstract class BaseToolMultiplier : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _multiplyCounter = null!;

    private Tween _breathing;

    public bool IsActivate => Object.IsSwitchedOn;

    protected static ToolRewardBlock Settings => GameConfig.Instance.Tool.ToolReward;

    public void SetIcon(Sprite icon) => _icon.Sprite = icon;

    public void SetMultiplyCounter(int value) => _multiplyCounter.Text = $"x{value}";

    protected override void OnEnable()
    {
        Transform.LocalScale = Vector3.One;
        _breathing = Transform.TweenScale(Settings.BreathingScale, Settings.BreathingDuration).Ease(Settings.BreathingCurve).Loops(-1, LoopKind.Yoyo);
    }

    protected override void OnDisable() => _breathing.Kill();
}
