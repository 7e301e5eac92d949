/*
 * Turns the state of one finger into calls on pointer handlers. Deliver refreshes the shared
 * event, settles hovering and the wheel, then runs one of Press, Move or Release. Press picks the
 * receivers for down, click and drag, and these stay fixed wherever the finger goes, until a
 * starting scroll lets the first two go or Release clears them. Handling finds each receiver by
 * climbing from the touched element, and Send calls its running components.
 */
using System.Numerics;

namespace Engine;

/// <summary>Delivers the events of one finger from its press to its release.</summary>
internal sealed class PointerPress
{
    /// <summary>A finger that trembles less than this far still clicks what it pressed, even in a scroll view.</summary>
    private const float DragStart = 10;

    /// <summary>Seconds after a click in which another one at the same place is meant for the same element.</summary>
    private const float DoubleClick = 0.3f;

    private readonly PointerEvent _event = new();
    private readonly List<SceneObject> _hovered = [];
    private SceneObject? _down;
    private SceneObject? _click;
    private SceneObject? _drag;
    private UiParts? _letThrough;
    private bool _isDragging;
    private int _clickedId;
    /// <summary>
    /// On the clock of RealNow: after a click at 5.0, presses on other click handlers nearby are
    /// ignored until 5.3.
    /// </summary>
    private double _doubleClickEnd;

    /// <summary>
    /// Strictly less: from a press at (100, 100), the point (106, 107) is 9.2 away and near, while
    /// (106, 108) is exactly 10 away and not.
    /// </summary>
    private bool IsNearPress => Vector2.Distance(_event.Position, _event.PressPosition) < DragStart;

    public void Deliver(Finger finger, UiRect? element, float wheel)
    {
        _event.Position = finger.Position;
        _event.Delta = finger.Delta;
        _event.Wheel = wheel;

        if (finger.Id == 0)
            Hover(element?.Object);

        if (wheel != 0)
            Send<IPointerWheel>(Handling<IPointerWheel>(element), static (handler, pointer) => handler.OnWheel(pointer));

        // WentDown is asked first because IsDown holds in that frame as well. Movement in the
        // frame of the press or the release raises no OnDrag.
        if (finger.WentDown)
            Press(element);
        else if (finger.IsDown)
            Move();
        else if (finger.WentUp)
            Release(element);
    }

    private void Press(UiRect? element)
    {
        // An ignored press leaves the three receivers null, so its moves and its release reach
        // nobody either.
        if (IsDoubleClickAstray(element))
            return;

        // Overwritten only now, because the check above measures the distance from the press
        // before.
        _event.PressPosition = _event.Position;
        // An object that handles only the up still becomes _down, so that Release finds it; the
        // down sent to it calls nothing.
        _down = Handling<IPointerDown>(element) ?? Handling<IPointerUp>(element);
        _click = Handling<IPointerClick>(element);
        _drag = Handling<IPointerDrag>(element);
        Send<IPointerDown>(_down, static (handler, pointer) => handler.OnPointerDown(pointer));
    }

    /// <summary>The first click has opened something under the finger, and the second would press a button there unseen.</summary>
    private bool IsDoubleClickAstray(UiRect? element) =>
        Handling<IPointerClick>(element) is { } click && click.Id != _clickedId && click.World.Time.RealNow < _doubleClickEnd
        && IsNearPress;

    private void Move()
    {
        if (_event.Delta == Vector2.Zero)
            return;

        if (_drag is null)
            LetThrough();
        else if (_isDragging || BeginDrag())
            Send<IPointerDrag>(_drag, static (handler, pointer) => handler.OnDrag(pointer));
    }

    /// <summary>A control that is switched off answers taps, and leaves a drag to whatever lies beneath.</summary>
    private void LetThrough()
    {
        // Reached only if nothing handles the drag. The parts are kept so that Release can take
        // the flag back, and while they are set this doesn't run again.
        if (_letThrough is null && !IsNearPress && _down?.Get<Control>() is { IsInteractable: false } control)
            (_letThrough = control.Rect.Parts).LetsThrough = true;
    }

    private bool BeginDrag()
    {
        // An object that handles both press and drag drags from its first movement and keeps its
        // click. If the two differ, the finger must first get 10 units away.
        if (_drag != _down)
        {
            if (IsNearPress)
                return false;

            // The list scrolls, so the button under the finger is let go.
            Send<IPointerUp>(_down, static (handler, pointer) => handler.OnPointerUp(pointer));
            // Release then sends no second up, and no click even if the finger is back over the
            // button.
            _down = _click = null;
        }

        _isDragging = true;
        Send<IPointerDrag>(_drag, static (handler, pointer) => handler.OnDragStart(pointer));
        return true;
    }

    private void Release(UiRect? element)
    {
        // Cleared before any handler runs, so nothing of this press is left for the next. The drag
        // counts only if OnDragStart went out, so that OnDragEnd never comes alone.
        var (down, click, drag) = (_down, _click, _isDragging ? _drag : null);
        (_down, _click, _drag, _isDragging) = (null, null, null, false);

        _letThrough?.LetsThrough = false;
        _letThrough = null;

        Send<IPointerUp>(down, static (handler, pointer) => handler.OnPointerUp(pointer));

        // Handlers are compared, not elements: a press on a button's icon and a release on its
        // label still click, since both climb to the button.
        if (click is not null && Handling<IPointerClick>(element) == click)
        {
            (_clickedId, _doubleClickEnd) = (click.Id, click.World.Time.RealNow + DoubleClick);
            Send<IPointerClick>(click, static (handler, pointer) => handler.OnPointerClick(pointer));
        }

        Send<IPointerDrag>(drag, static (handler, pointer) => handler.OnDragEnd(pointer));
    }

    private void Hover(SceneObject? over)
    {
        // Exits go out before enters. Going backwards keeps the remaining indices valid while
        // entries are removed.
        for (var i = _hovered.Count - 1; i >= 0; i--)
        {
            var left = _hovered[i];

            if (IsWithin(over, left))
                continue;

            _hovered.RemoveAt(i);
            Send<IPointerHover>(left, static (handler, pointer) => handler.OnPointerExit(pointer));
        }

        // Climbs from the innermost object outwards. When the finger passes from one button to
        // another in the same panel, the panel stays listed and gets neither exit nor enter.
        for (var at = over; at is not null; at = at.Transform.Parent?.Object)
        {
            if (_hovered.Contains(at) || at.Get<IPointerHover>() is null)
                continue;

            _hovered.Add(at);
            Send<IPointerHover>(at, static (handler, pointer) => handler.OnPointerEnter(pointer));
        }
    }

    private static bool IsWithin(SceneObject? inner, SceneObject outer)
    {
        while (inner is not null && inner != outer)
            inner = inner.Transform.Parent?.Object;

        return inner is not null;
    }

    private static SceneObject? Handling<T>(UiRect? element) where T : class, IPointerHandler
    {
        var at = element?.Object;

        while (at is not null && at.Get<T>() is null)
            at = at.Transform.Parent?.Object;

        return at;
    }

    private void Send<T>(SceneObject? receiver, Action<T, PointerEvent> call) where T : class, IPointerHandler
    {
        if (receiver is null)
            return;

        // Count and IsActive are read again at each step, because a handler may change the
        // components or switch the object off, which ends the calls.
        for (var i = 0; i < receiver.Components.Count && receiver.IsActive; i++)
        {
            if (receiver.Components[i] is T handler and Component { IsRunning: true } component)
                component.World.Log.Guard((component, handler, call, _event), static sent => sent.call(sent.handler, sent._event));
        }
    }
}
