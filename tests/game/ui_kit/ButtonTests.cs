/*
 * Checks what a press, a release and a switch-off do to the restart button of the lose screen. The
 * constructor brings up that screen and counts clicks in _presses; the tests then drive the finger
 * through Press and read the count and the button's scale.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Core;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.UiKit;

/// <summary>The buttons of the lose screen, pressed by a finger.</summary>
public sealed class ButtonTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();
    private readonly RestartButton _button;
    private int _presses;

    public ButtonTests()
    {
        // The yard has to run before the lose event, and the step after the event comes before the
        // button is looked up.
        _run.Run(seconds: 1);
        GameRun.Raise(new LevelEvents.OnLoseEnter());
        _run.Step();
        _button = _run.Find<RestartButton>();
        _button.Subscribe(() => _presses++);
    }

    [Fact]
    public void A_button_squeezes_under_the_finger_and_acts_when_it_is_let_go()
    {
        // With the time scale at 0, the squeeze passes only if it runs on unscaled time.
        _run.World.Time.Scale = 0;
        Press();
        _run.Run(seconds: 0.2f);
        Assert.Equal((0, GameConfig.Instance.UITweens.ButtonPress.PressScale), (_presses, _button.Transform.LocalScale.X));

        _run.Finger.Release();
        _run.Run(seconds: 0.2f);
        Assert.Equal((1, Vector3.One), (_presses, _button.Transform.LocalScale));
    }

    [Fact]
    public void A_button_that_is_switched_off_moves_and_clicks_but_does_nothing()
    {
        var (pressedIn, pressedOut) = (0, 0);
        _button.OnPressIn += () => pressedIn++;
        _button.OnPressOut += () => pressedOut++;
        // Only the subscribed action is cut off: both press events, the sound and the squeeze must
        // still happen.
        _button.NonInteractable();

        Press();
        Assert.True(_run.Find<SoundHandler>().Object.Find("Buttons")!.Get<AudioSource>()!.IsPlaying);
        _run.Run(seconds: 0.05f);
        Assert.True(_button.Transform.LocalScale.X < 1);
        _run.Finger.Release();
        _run.Step();
        Assert.Equal((1, 1, 0), (pressedIn, pressedOut, _presses));
    }

    [Fact]
    public void A_button_that_is_hidden_while_it_is_held_comes_back_in_its_normal_size()
    {
        Press();
        _run.Run(seconds: 0.1f);
        // No step runs between these calls and the check, so the scale has to be reset at once.
        _button.Deactivate();
        _button.Activate();
        Assert.Equal(Vector3.One, _button.Transform.LocalScale);
    }

    public void Dispose() => _run.Dispose();

    private void Press()
    {
        var place = _button.Transform.Position;
        _run.Finger.Press(new Vector2(place.X, place.Y));
        _run.Step();
    }
}
