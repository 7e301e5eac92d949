using Game.Events;

namespace Game.Entity;

/// <summary>Waits until the player steps on the start tile.</summary>
public sealed class StartVaweTutorial : BaseTutorial
{
    protected override void Listen(Listeners listeners) => listeners.On<UIEvents.OnStartButtonActivate>(_ => CallAchievedEvent());
}
