namespace Engine;

/// <summary>Something that the player can operate.</summary>
public abstract class Control : UiComponent
{
    /// <summary>The control's own switch. It keeps taking touches while it is off, but a button leaves drags to what lies beneath.</summary>
    [Authored]
    public bool Interactable { get; set; } = true;

    /// <summary>Switched on, like all groups around it.</summary>
    public bool IsInteractable
    {
        get
        {
            for (var at = Transform; at is not null; at = at.Parent)
            {
                if (at is UiRect { Parts.Group: { IsRunning: true, Interactable: false } })
                    return false;
            }

            return Interactable;
        }
    }
}
