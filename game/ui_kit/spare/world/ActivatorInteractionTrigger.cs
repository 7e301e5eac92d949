/*
 * Switches a list of objects on at OnEnter and off at OnExit, and listens to both only while it is
 * enabled.
 */
namespace Game.Components;

/// <summary>Shows objects while the player stands in its zone.</summary>
public sealed class ActivatorInteractionTrigger : BaseInteractionTrigger
{
    [Authored] private readonly List<SceneObject> _activateOnEnter = [];

    public void Initialize()
    {
        // Hiding comes first, so that it cannot undo a Show if Refresh raises OnEnter.
        Hide();
        Refresh();
    }

    protected override void OnEnable()
    {
        OnEnter += Show;
        OnExit += Hide;
    }

    protected override void OnStart() => Initialize();

    protected override void OnDisable()
    {
        OnEnter -= Show;
        OnExit -= Hide;
    }

    private void Show() => _activateOnEnter.ForEach(static shown => shown.SetActive(true));

    private void Hide() => _activateOnEnter.ForEach(static shown => shown.SetActive(false));
}
