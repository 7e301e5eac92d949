namespace Game.Data;

/// <summary>The name of something that tasks and objects of the scene both know.</summary>
public sealed class TaskID : Asset;
