/*
 * Tests the timing of two in-game messages against the durations in GameConfig, so the waits
 * follow the configuration. Both tests share a bare yard that is built anew for each of them.
 */
using Engine;
using Game;
using Game.Config;
using Game.UI;
using Tests.Core;

namespace Tests.UiKit;

public sealed class MessageTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    private static float FadeSeconds => GameConfig.Instance.UI.InGame.MessageAppearanceDuration;

    [Fact]
    public void A_message_passes_in_a_paused_game_and_only_the_last_caller_hears_of_it()
    {
        var message = _run.Find<NoAdsMessage>();
        var ends = new List<string>();
        _run.World.Time.Scale = 0;

        message.Activate();
        message.Show(() => ends.Add("first"));
        _run.Run(seconds: 1);
        Assert.Equal(1, message.Get<CanvasGroup>()!.Alpha);

        // The second call starts the message over at alpha 0 at once and drops the first callback.
        message.Show(() => ends.Add("second"));
        Assert.Equal(0, message.Get<CanvasGroup>()!.Alpha);
        // The end is expected after three fades and one lifetime: 0.1 s before that nobody has
        // been told, and 0.1 s after it only the second caller has.
        _run.Run((3 * FadeSeconds) + GameConfig.Instance.UI.InGame.MessageLifetime - 0.1f);
        Assert.Empty(ends);
        _run.Run(seconds: 0.2f);
        Assert.Equal(["second"], ends);
    }

    [Fact]
    public void The_player_sees_his_power_grow_but_not_shrink()
    {
        var message = _run.Find<PowerUpMessage>();
        var figure = message.Object.Find("Figure")!.Get<Label>()!;
        CharacterSaveHandler.SetCharacterPower(10);
        _run.Run(seconds: 5);

        CharacterSaveHandler.SubstructCharacterPower(2);
        _run.Step();
        Assert.False(message.Object.IsActive);

        // Power went from 10 to 8 without a message. This gain brings it back to 10, and the panel
        // opens after 1.5 s still showing the 8 it counts up from.
        CharacterSaveHandler.AddCharacterPower(2, panelShowDelay: 1.5f);
        _run.Run(seconds: 1.4f);
        Assert.False(message.Object.IsActive);
        _run.Run(seconds: 0.2f);
        Assert.Equal((true, "8"), (message.Object.IsActive, figure.Text));

        // Whoever grows twice counts on from where he was.
        _run.Run(2 * FadeSeconds);
        // The figure must read 10 in the same frame, then count to 10 + 90 = 100.
        CharacterSaveHandler.AddCharacterPower(90, panelShowDelay: 0);
        Assert.Equal("10", figure.Text);
        _run.Run((2 * FadeSeconds) + GameConfig.Instance.PowerUp.MessageUpdateDuration + 0.1f);
        Assert.Equal("100", figure.Text);
    }

    public void Dispose() => _run.Dispose();
}
