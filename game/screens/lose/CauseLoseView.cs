namespace Game.UI;

/// <summary>Says how the defence was lost: only the player is down, or the motorbike is gone.</summary>
public sealed class CauseLoseView : LoseView
{
    [Authored] private readonly Label _title = null!;
    [Authored] private readonly LocalizationTextSetter _knockedOut = null!;
    [Authored] private readonly LocalizationTextSetter _motorbikeLost = null!;

    [Inject] private readonly MotorbikeController? _motorbike;

    public override void OnSubscribeEvents() => (_motorbike is { IsDestroyed: true } ? _motorbikeLost : _knockedOut).SetupText(_title);
}
