/*
 * Builds a model and its views when the component is created, then passes the engine's steps to
 * the model, whose events the views can listen to. Views registered through InitializeView are
 * kept in a list, so that destruction can unsubscribe them all.
 */
namespace Game.MVC;

/// <summary>
/// Creates its model and views at creation. They stay subscribed while the object is inactive; only the steps stop.
/// </summary>
public abstract class Controller<T> : Component where T : Model
{
    protected readonly List<IView> views = [];
    protected T? model;

    public void InitializeView(IView view)
    {
        // A view that is not in this list would miss the unsubscribing at destruction.
        views.Add(view);
        view.Initialize();
        view.Subscribe();
    }

    public void UnsubscribeAllViews()
    {
        foreach (var view in views)
            view.Unsubscribe();
    }

    public virtual void Activate() => Object.SetActive(true);

    public virtual void Deactivate() => Object.SetActive(false);

    protected override void OnCreate()
    {
        // The model must exist first, since a View takes it in its constructor.
        ModelInitialize();
        ViewsInitialize();
    }

    protected override void OnFrame() => OnUpdate();

    protected override void OnPhysicsStep() => OnFixedUpdate();

    protected override void OnAfterFrame() => OnLateUpdate();

    protected override void OnDestroy() => UnsubscribeAllViews();

    protected abstract void ModelInitialize();

    protected abstract void ViewsInitialize();

    protected virtual void OnUpdate() => model?.CallUpdateEvent();

    protected virtual void OnFixedUpdate() => model?.CallFixedUpdateEvent();

    protected virtual void OnLateUpdate() => model?.CallLateUpdateEvent();
}
