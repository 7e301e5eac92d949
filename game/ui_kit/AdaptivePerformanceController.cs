namespace Game.UI;

/// <summary>Gives up beauty where the machine is too slow for it.</summary>
public sealed class AdaptivePerformanceController : Component;
