namespace Game.Entity;

/// <summary>Stands on something that a task is about, and reports what the player does to it.</summary>
public interface ITaskSender
{
    TaskID TaskID { get; }
}
