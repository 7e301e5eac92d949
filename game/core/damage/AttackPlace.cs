namespace Game.Entity.Motorbike;

/// <summary>A place beside a defended vehicle, for one enemy at a time.</summary>
public sealed class AttackPlace : Component
{
    public bool IsBusy { get; set; }

    public Vector3 GetPosition => Transform.Position;

    public void SetAsBusy() => IsBusy = true;

    public void SetAsFree() => IsBusy = false;
}
