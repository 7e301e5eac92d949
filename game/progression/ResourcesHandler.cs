namespace Game.Core;

/// <summary>Knows where resources can be found.</summary>
public sealed class ResourcesHandler : Component;
