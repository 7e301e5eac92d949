/*
 * Tests the cheat menu from both sides: without the debug option it has no buttons even when its
 * event is raised, and with it the buttons change wallet, tool, speed and adverts within limits.
 */
using Engine;
using Game;
using Game.Core;
using Game.UI;
using Tests.Core;

namespace Tests.Publisher;

public sealed class DebugMenuTests
{
    [Fact]
    public void A_player_neither_sees_the_menu_nor_can_open_it()
    {
        using var run = GameRun.InBareYard();

        // Goes straight to the model, past any pointer, so the menu itself has to refuse.
        run.Find<ActivatorCheatCanvasView>().Model.CallCheatButtonPressEvent();

        Assert.Null(run.Find<CheatCanvasController>().Object.GetInChildren<Button>());
    }

    [Fact]
    public void The_buttons_give_what_they_say_and_keep_to_their_limits()
    {
        using var run = new GameRun(firstStop: "FirstLevel", options: DevWorld.Options with { IsDebug = true });
        run.Until(() => run.World.Objects.Find<InGameUIController>() is not null);
        // Less on the first resource stays there and More moves on to iron; if Less went round to
        // the last one, wood would get the extra ten.
        Press("Toggle", "Add all", "Resource/Less", "Resource/More", "Add");

        foreach (var amount in new int?[] { -500, null })
        {
            run.Find<CheatCanvasController>().Object.GetInChildren<NumberField>()!.Value = amount;
            Press("Add");
        }

        Assert.Equal((100, 110), (run.Wallet("wood"), run.Wallet("iron")));

        Press("Tool/Less", "Tool/More", "Speed/More", "Speed/More", "Speed/More", "Adverts", "Frames", "Console");
        Assert.Equal((2, 3, false), (CharacterSaveHandler.ToolLevel, run.World.Time.Scale, CheatSettings.IsAdv));
        Assert.True(run.Find<FPS>().IsRunning && run.Find<DebugConsole>().IsRunning);

        // The open shop holds the clock, and a higher speed must not set it going again.
        GameRun.Raise(new Game.Events.UIEvents.Shop.OnEnterPress());
        Press("Speed/More", "Remove all");
        Assert.Equal((0, 0), (run.World.Time.Scale, run.Wallet("iron")));

        void Press(params string[] buttons) => Array.ForEach(buttons, run.Click<CheatCanvasController>);
    }
}
