using Game.Entity.Motorbike;

namespace Game.Entity.Helicopter;

/// <summary>Stands in for the motorbike in a level that has to do without it.</summary>
public sealed class HelicopterController : VehicleController<HelicopterModel, HelicopterView>
{
    protected override void OnControllerStart() => model.Init();
}

public sealed class HelicopterModel : VehicleModel
{
    public void Init() => StartLife();
}

public abstract class HelicopterView : Initiable<HelicopterModel>;

/// <inheritdoc cref="Motorbike.AttackPlacesBaseObjectView"/>
public sealed class AttackPlacesBaseObjectView : HelicopterView
{
    [Authored, FillsItself] private readonly List<AttackPlace> _attackPlaces = [];

    public override void OnSubscribeEvents()
    {
        Model.IsFreeAttackPlaceExist = _attackPlaces.HasFreePlace;
        Model.OnAttackPlacesRequest = _attackPlaces.FindNearestFree;
    }

    public override void OnUnsubscribeEvents() => (Model.IsFreeAttackPlaceExist, Model.OnAttackPlacesRequest) = (null, null);
}

public sealed class HealthUIBaseObjectView : HelicopterView
{
    [Authored, FillsItself] private readonly HealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        _healthBar.Init();
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents() => _healthBar.Follow(Model);

    public override void OnUnsubscribeEvents() => _healthBar.Leave(Model);
}
