/*
 * Plays a short animation when the auto-saver announces a written copy, unless the remote
 * configuration turns it off. The component starts hidden and listens to a static event from
 * OnStart to OnDestroy. The event leads through OnSaveRequested to Play, which resets the ring and
 * the tick and runs one sequence of tweens.
 */
using Game;

namespace Brimvale.Features.AutoSaver;

/// <summary>Shows that a copy of the progress has been written: a ring turns, then comes a tick.</summary>
public sealed class SaveLoadSystemAutoSaverIndicator : Component
{
    [Authored, FillsItself] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly float canvasFadeInDuration = 0.25f;
    [Authored] private readonly float canvasFadeOutDuration = 0.25f;
    [Authored] private readonly Transform circle = null!;
    [Authored] private readonly float circleRotationDuration = 2;
    [Authored] private readonly int circleRotationLoops = 5;
    [Authored] private readonly Image checkmark = null!;
    [Authored] private readonly float checkmarkFadeDuration = 0.25f;

    protected override void OnCreate() => canvasGroup.Alpha = 0;

    protected override void OnStart() => SaveLoadSystemAutoSaver.OnSaveRequested += OnSaveRequested;

    /// <summary>
    /// The event is static, so it would hold on to a destroyed indicator and go on calling it.
    /// </summary>
    protected override void OnDestroy() => SaveLoadSystemAutoSaver.OnSaveRequested -= OnSaveRequested;

    private void OnSaveRequested()
    {
        if (Vantrel.remoteConfig.AutoSaveIndicatorEnabled)
            Play();
    }

    private void Play()
    {
        circle.LocalRotation = Quaternion.Identity;
        checkmark.Color = checkmark.Color with { A = 0 };

        // With the defaults the ring turns 360 * 5 = 1800 degrees in 2 seconds, and the group
        // fades in during the first 0.25.
        World.Tweens.Sequence()
            .Append(canvasGroup.TweenAlpha(1, canvasFadeInDuration))
            .Join(circle.TweenLocalAngles(new Vector3(0, 0, 360 * circleRotationLoops), circleRotationDuration, Turning.Full))
            .Append(checkmark.TweenAlpha(1, checkmarkFadeDuration))
            .Append(canvasGroup.TweenAlpha(0, canvasFadeOutDuration))
            .Real();
    }
}
