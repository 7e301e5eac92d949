namespace Engine;

/// <summary>The tracks of a <see cref="Timeline"/>.</summary>
public sealed class TimelineScript : Asset;
