namespace Game.Entity;

/// <summary>The muzzle from which a gun aims, and from which its rays begin.</summary>
public sealed class AimPoint : MuzzlePoint;
