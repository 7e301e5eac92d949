namespace Game.Entity.Helicopter;

/// <summary>Stands in for the motorbike in a level that has to do without it.</summary>
public sealed class HelicopterController : VehicleController<HelicopterModel, HelicopterView>
{
    protected override void OnControllerStart() => model.Init();
}

public abstract class HelicopterView : Initiable<HelicopterModel>;
