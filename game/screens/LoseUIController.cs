using Game.Events;

namespace Game.UI;

/// <summary>After a lost defence the player chooses: watch an advert and fight on, or try again. Others do what he wants.</summary>
public sealed class LoseUIController : BaseController<LoseUIModel, LoseView>;

public sealed class LoseUIModel : BaseModel;

public abstract class LoseView : Initiable<LoseUIModel>;

public sealed class RestartLoseView : LoseView
{
    [Authored, FillsItself] private readonly RestartButton _restart = null!;

    public override void OnSubscribeEvents() => _restart.Subscribe(OnPress);

    public override void OnUnsubscribeEvents() => _restart.Unsubscribe(OnPress);

    private static void OnPress() => EventHolder<UIEvents.OnRestart>.CallEvent(new());
}

public sealed class RevievLoseView : LoseView
{
    [Authored, FillsItself] private readonly ReviveButton _revive = null!;

    public override void OnSubscribeEvents() => _revive.Subscribe(OnPress);

    public override void OnUnsubscribeEvents() => _revive.Unsubscribe(OnPress);

    private static void OnPress() => EventHolder<UIEvents.OnReviev>.CallEvent(new());
}

/// <summary>Darkness falls within a moment, and the window grows out of it.</summary>
public sealed class AppearanceLoseView : LoseView
{
    [Authored, FillsItself] private readonly CanvasGroup _screen = null!;
    [Authored] private readonly UiRect _window = null!;

    private PanelAppearance _appearance = null!;

    public override void OnInitializing() => _appearance = new PanelAppearance(_screen, _window);

    public override void OnSubscribeEvents() => _appearance.Appear();

    public override void OnUnsubscribeEvents() => _appearance.Stop();
}

public sealed class RestartButton : BaseButton;

public sealed class ReviveButton : BaseButton;
