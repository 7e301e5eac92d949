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

public sealed class RestartButton : BaseButton;

public sealed class ReviveButton : BaseButton;
