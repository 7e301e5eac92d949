namespace Game.Entity;

/// <summary>Shows or does one thing of the motorbike.</summary>
public abstract class MotorbikeView : Initiable<MotorbikeModel>;
