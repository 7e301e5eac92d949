namespace Game.Core;

/// <summary>
/// What an entity knows, and the events by which its views hear of a change: events are called <c>On…</c>,
/// the methods that raise them <c>Call…Event</c>.
/// </summary>
public abstract class BaseModel;
