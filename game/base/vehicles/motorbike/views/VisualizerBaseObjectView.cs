/*
 * Deactivates the body when health runs out and activates it again on repair. Its methods are
 * subscribed directly, so subscribing and unsubscribing must name the same pairs.
 */
namespace Game.Entity;

/// <summary>Hides a part of the vehicle when its health is gone.</summary>
public sealed class VisualizerBaseObjectView : MotorbikeView
{
    [Authored, FillsItself] private readonly DestructableBody _destructableBody = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnHealthOver += _destructableBody.Deactivate;
        Model.OnRepair += _destructableBody.Activate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthOver -= _destructableBody.Deactivate;
        Model.OnRepair -= _destructableBody.Activate;
    }
}

public sealed class DestructableBody : Switchable;
