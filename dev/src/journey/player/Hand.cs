namespace Dev.Journeys;

/// <summary>The player's only means of acting: it taps what it can see and reach, and holds the floating joystick.</summary>
public sealed class Hand(Session session)
{
    /// <summary>A control that is fainter than this is still appearing, or already going.</summary>
    private const float LeastAlpha = 0.5f;

    /// <summary>Screen units that the thumb leans for full speed.</summary>
    private const float Lean = 80;

    /// <summary>In screen units.</summary>
    private const float HandsBreadth = 100;

    private static readonly Vector2 Middle = new(0.5f);

    /// <summary>Places for the thumb, as shares of the screen, in the order in which they are tried.</summary>
    private static readonly Vector2[] ThumbPlaces = [new(0.2f, 0.25f), new(0.8f, 0.25f), new(0.5f, 0.2f), new(0.2f, 0.5f), new(0.8f, 0.5f)];

    private Vector2? _thumb;

    /// <summary>Just before a control is tapped.</summary>
    public event Action<Control>? Tapping;

    /// <summary>The controls that a finger could operate now.</summary>
    public IEnumerable<Control> Reachable => session.All<Control>().Where(CanReach);

    private World World => session.World;

    /// <summary>Visible, switched on, on the screen, and covered by nothing.</summary>
    public bool CanReach(Control control) => control is { IsRunning: true, IsInteractable: true } && PlaceOf(control, Middle) is not null;

    /// <summary>Taps the first reachable control that lies on or below an object with a component of this class.</summary>
    public bool Tap<T>() where T : Component => Tap(ControlsOf<T>().FirstOrDefault());

    public IEnumerable<Control> ControlsOf<T>() where T : Component =>
        session.All<Control>().Where(control => control.Object.GetInParents<T>() is not null && CanReach(control));

    /// <summary>The control that is nearest to a place of the screen, if one is within a hand's breadth. It may be out of reach.</summary>
    public Control? ControlNear(Vector2 place) => session.All<Control>()
        .Select(control => (Control: control, Distance: Distance(place, control.Rect)))
        .Where(found => found.Distance < HandsBreadth && AlphaOf(found.Control) >= LeastAlpha)
        .OrderBy(found => found.Distance)
        .FirstOrDefault().Control;

    /// <param name="across">How far from the control's left edge, as a share of its width.</param>
    /// <returns>Whether it could be reached.</returns>
    public bool Tap(Control? control, float across = 0.5f)
    {
        if (control is null || !CanReach(control))
            return false;

        LetGo();

        if (!control.IsRunning || PlaceOf(control, new Vector2(across, 0.5f)) is not { } place)
            return false;

        Tapping?.Invoke(control);
        session.Finger.Press(place);
        session.Run(0.06f);
        session.Finger.Release();
        session.Run(0.3f);
        return true;
    }

    /// <summary>Holds the joystick for one frame.</summary>
    /// <param name="direction">On the ground; a length below 1 walks more slowly.</param>
    public void Steer(Vector3 direction)
    {
        var lean = new Vector2(direction.X, direction.Z) * Lean;

        // The joystick takes no notice of a thumb that is over a panel.
        if (_thumb is { } held && !IsFree(held + lean))
            LetGo();

        _thumb ??= PutThumbDown(lean);

        if (_thumb is { } thumb)
            session.Finger.MoveTo(thumb + lean);

        session.Step();
    }

    public void LetGo()
    {
        if (_thumb is null)
            return;

        _thumb = null;
        session.Finger.Release();
        session.Step();
    }

    private Vector2? PutThumbDown(Vector2 lean)
    {
        foreach (var place in ThumbPlaces.Select(share => share * World.Screen.Size).Where(place => IsFree(place) && IsFree(place + lean)))
        {
            session.Finger.Press(place);
            session.Step();
            return place;
        }

        return null;
    }

    private bool IsFree(Vector2 place) => World.Ui.ElementAt(place) is null;

    private Vector2? PlaceOf(Control control, Vector2 share) =>
        UserInterface.PlaceOf(control.Rect, share) is { } place
        && World.Screen.SafeArea.Contains(place)
        && AlphaOf(control) >= LeastAlpha
        && World.Ui.ElementAt(place)?.Object.GetInParents<Control>() == control ? place : null;

    private static float Distance(Vector2 place, UiRect element) =>
        (UserInterface.PlaceOf(element, Vector2.Zero), UserInterface.PlaceOf(element, Vector2.One)) is ({ } low, { } high)
            ? Vector2.Distance(place, Vector2.Min(Vector2.Max(place, low), high))
            : float.PositiveInfinity;

    private static float AlphaOf(Control control)
    {
        var alpha = 1f;

        for (var at = control.Transform; at is not null; at = at.Parent)
            alpha *= at.Object.Get<CanvasGroup>() is { IsRunning: true } group ? group.Alpha : 1;

        return alpha;
    }
}
