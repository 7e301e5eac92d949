namespace Engine;

/// <summary>Lets physics move an object.</summary>
public sealed class Body : Component;
