namespace Engine;

/// <summary>What a kind of figure can do: parameters, layers, states and the ways between them, read from content/animators.</summary>
public sealed class AnimatorController : Asset;
