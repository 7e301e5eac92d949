namespace Game.UI;

/// <summary>The debug menu: a toggle, and the tab of buttons that it opens.</summary>
public sealed class CheatCanvasController : BaseController<CheatCanvasModel, CheatCanvasView>;

public abstract class CheatCanvasView : Initiable<CheatCanvasModel>
{
    /// <summary>The game was started with --debug, or the remote configuration allows the menu.</summary>
    protected bool IsMenuAllowed => World.Options.IsDebug || Vantrel.debug;
}
