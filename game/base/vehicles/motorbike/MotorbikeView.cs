namespace Game.Entity;

/// <summary>Base of the motorbike's views.</summary>
public abstract class MotorbikeView : Initiable<MotorbikeModel>;
