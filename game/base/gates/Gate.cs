namespace Game.Entity;

/// <summary>A wing whose model is authored open; it is turned by an angle to close.</summary>
public sealed class Gate : SwingingGate
{
    public override void ImmediatelyOpen() => Transform.LocalAngles = Vector3.Zero;
}
