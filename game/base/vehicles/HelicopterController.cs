namespace Game.Entity.Helicopter;

/// <summary>The defended vehicle of a level without a motorbike.</summary>
public sealed class HelicopterController : VehicleController<HelicopterModel, HelicopterView>
{
    protected override void OnControllerStart() => model.Init();
}

public abstract class HelicopterView : Initiable<HelicopterModel>;
