namespace Game.Core;

/// <summary>
/// A controller that also has general views: those know only the base <typeparamref name="TGeneral"/> of its model, so that
/// several kinds of entity can share them. They stay subscribed until it is destroyed.
/// </summary>
public abstract class GeneralViewsController<T, K, TGeneral> : BaseController<T, K>
    where T : TGeneral, new()
    where K : Initiable<T>
    where TGeneral : BaseModel
{
    [Authored, FillsItself] private readonly List<Initiable<TGeneral>> _generalViews = [];

    protected override void OnInit()
    {
        foreach (var view in _generalViews)
            view.Init(model);

        foreach (var view in _generalViews)
            view.OnSubscribeEvents();
    }

    protected override void OnControllerDestroy()
    {
        foreach (var view in _generalViews)
            view.OnUnsubscribeEvents();
    }
}
