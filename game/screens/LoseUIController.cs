using Game.Events;

namespace Game.UI;

/// <summary>After a lost defence the player chooses: watch an advert and fight on, or try again.</summary>
public sealed class LoseUIController : BaseController<LoseUIModel, LoseView>;

public sealed class LoseUIModel : BaseModel;

public abstract class LoseView : Initiable<LoseUIModel>;

public sealed class RestartLoseView : LoseView
{
    [Authored] private readonly Button _restart = null!;

    public override void OnSubscribeEvents() => _restart.Clicked += OnPress;

    public override void OnUnsubscribeEvents() => _restart.Clicked -= OnPress;

    private static void OnPress() => EventHolder<UIEvents.OnRestart>.CallEvent(new());
}

public sealed class RevievLoseView : LoseView
{
    [Authored] private readonly Button _revive = null!;

    public override void OnSubscribeEvents() => _revive.Clicked += OnPress;

    public override void OnUnsubscribeEvents() => _revive.Clicked -= OnPress;

    private static void OnPress() => EventHolder<UIEvents.OnReviev>.CallEvent(new());
}
