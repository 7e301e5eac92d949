namespace Game.Entity;

/// <summary>A wing whose model is authored closed; it is turned by an angle to open.</summary>
public sealed class HospitalGate : SwingingGate
{
    public override void ImmediatelyOpen() => Transform.LocalAngles = Swing;
}
