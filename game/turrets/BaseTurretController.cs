namespace Game.Entity;

/// <summary>
/// What all turrets share. The controller only binds the views to the model; a <see cref="BaseStateSwitchView"/> decides
/// when to search, turn, fire and reload, and the other views do it.
/// </summary>
/// <typeparam name="T">The kind's model.</typeparam>
/// <typeparam name="K">The kind's own views, which are subscribed while the turret is enabled.</typeparam>
public abstract class BaseTurretController<T, K> : BaseController<T, K>, ITurret, ITurretTemplate, IChecked
    where T : BaseTurretModel, new()
    where K : TurretView<T>
{
    /// <summary>The views that work on any kind. They stay subscribed for life, and hear an event in this order.</summary>
    [Authored, FillsItself] private readonly List<GeneralTurretView> _generalViews = [];

    GeneralTurretData ITurretTemplate.InitialData => model.GeneralData;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => model.PerkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public Component GetMono() => this;

    public void SetToLocal(Transform parent)
    {
        Transform.SetParent(parent.Parent);
        Transform.LocalPosition = Vector3.Zero;

        if (!model.GeneralData.Rotation.IsOrientationBlock)
            Transform.LocalRotation = parent.LocalRotation;
    }

    public void DemonstateVisionZone() => model.CallVisualZoneDemonstrate();

    public void UpgradeData(GeneralTurretData? data) => model.SetDatas(data);

    public virtual void Check(ContentCheck check) => check.That(
        _generalViews.OfType<BaseStateSwitchView>().Count() == 1, nameof(_generalViews), "needs exactly one state-switch view, or the turret never acts.");

    protected override void OnInit() => Bind<GeneralTurretView, BaseTurretModel>(_generalViews, model);

    /// <summary>Binds and subscribes views for life, then fills the magazine so that they can show it.</summary>
    protected void Bind<TView, TModel>(List<TView> views, TModel asModel) where TView : Initiable<TModel> where TModel : BaseModel
    {
        foreach (var view in views)
            view.Init(asModel);

        foreach (var view in views)
            view.OnSubscribeEvents();

        model.CallIdleEvent();
    }
}

/// <summary>What the content checks ask of a turret's template.</summary>
internal interface ITurretTemplate
{
    /// <summary>The level from which a new turret fills its magazine, before its site hands over the real one.</summary>
    GeneralTurretData InitialData { get; }
}
