using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>
/// A weapon of one or two guns. The character says when he draws it and when he aims; it fires by itself as soon as an
/// enemy is before him. All that can be seen, heard and felt of it is up to its views.
/// </summary>
public abstract class BaseWeaponController<T> : Controller<WeaponModel>, IWeapon where T : WeaponInspector, new()
{
    [Authored] protected readonly T inspector = new();

    /// <summary>The right one comes first.</summary>
    [Authored, FillsItself] protected readonly List<Gun> guns = [];

    protected IPerkBonusProvider perkBonusProvider = null!;

    private CharacterController _character = null!;

    public event Action? OnShooted;

    public event Action? OnLeftShoot;

    public event Action? OnRightShoot;

    public bool IsActive => Model.IsActive;

    protected WeaponModel Model => model!;

    [Inject]
    public void Construct(CharacterController character, ICharacterLevelSystem characterLevelSystem)
    {
        _character = character;
        perkBonusProvider = characterLevelSystem.PerkBonusProvider;
    }

    public void Initialize(BoostHandler boostHandler) => Model.SetBoost(boostHandler);

    public void Show() => Model.CallShowEvent();

    public void ImmediatelyHide() => Model.CallImmediatelyHideEvent();

    public void AimStart() => Model.CallAimStartEvent();

    public void Aiming() => Model.CallAimingEvent();

    public void AimComplete() => Model.CallAimCompleteEvent();

    public void Upgrade(WeaponData data) => Model.CallUpgradeEvent(data);

    public void SetMultiplyStatus(bool status) => Model.SetMultiplyStatus(status);

    public virtual void PreDestroy() { }

    protected override void ModelInitialize()
    {
        model = new WeaponModel(World.Time);
        model.OnShooted += ShootEvent;
    }

    protected override void ViewsInitialize()
    {
        InitializeView(new AimWeaponView(Model, _character, guns[0].FirePoint));
        InitializeView(new VisibilityWeaponView(Model, guns));
        InitializeView(new VFXWeaponView(Model, guns));
        InitializeView(new AudioWeaponView(Model, inspector));
        InitializeView(CreateBehaviour());
    }

    /// <summary>Decides what happens when the weapon is to fire.</summary>
    protected virtual BehaviourWeaponView CreateBehaviour() => new(Model, inspector, guns, perkBonusProvider);

    /// <summary>Reports a shot to the character, who animates the recoil.</summary>
    protected abstract void ShootEvent(Gun gun);

    protected void CallShooted() => OnShooted?.Invoke();

    protected void CallShooted(bool isLeft) => (isLeft ? OnLeftShoot : OnRightShoot)?.Invoke();
}
