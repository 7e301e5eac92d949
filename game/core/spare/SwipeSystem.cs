/*
 * Stores the pointer's position on touch and on release, and turns the line between them into a
 * direction. Find compares that line with the reference ways in Ways. One release raises both
 * events, the first from the four straight ways and the second from all eight, with None if no way
 * agrees.
 */
namespace Game.InputSystem;

public enum SwipeDirection { None, Up, Down, Left, Right, UpRight, UpLeft, DownRight, DownLeft }

/// <summary>Positions are in units of the screen.</summary>
public readonly record struct SwipeData(Vector2 StartPosition, Vector2 EndPosition, SwipeDirection Direction);

/// <summary>Tells which way a finger went between touch and release: once in four directions, once in eight.</summary>
public sealed class SwipeSystem : Component
{
    /// <summary>
    /// For a swipe of length 1, the dot product with a straight way is the cosine of the angle
    /// between them: 0.707 lets in about 45 degrees to either side, 0.906 about 25.
    /// </summary>
    private const float FourWayAgreement = 0.707f;
    private const float EightWayAgreement = 0.906f;

    // The first one that agrees counts. The diagonals are longer on purpose: they take all that no straight way wants.
    private static readonly (SwipeDirection Direction, Vector2 Way)[] Ways =
    [
        (SwipeDirection.Up, new(0, 1)),
        (SwipeDirection.Down, new(0, -1)),
        (SwipeDirection.Left, new(-1, 0)),
        (SwipeDirection.Right, new(1, 0)),
        (SwipeDirection.UpRight, new(1, 1)),
        (SwipeDirection.UpLeft, new(-1, 1)),
        (SwipeDirection.DownLeft, new(-1, -1)),
        (SwipeDirection.DownRight, new(1, -1)),
    ];

    [Authored, FillsItself] private readonly InputSystem _inputSystem = null!;

    private Vector2 _startTouchPosition;
    private Vector2 _endTouchPosition;

    public event Action<SwipeData>? OnFourSwipe;

    public event Action<SwipeData>? OnEightSwipe;

    /// <summary>
    /// Uses the stored positions, so between touch and release the end is still that of the swipe
    /// before.
    /// </summary>
    public SwipeData GetSwipeData(SwipeDirection direction) => new(_startTouchPosition, _endTouchPosition, direction);

    protected override void OnEnable()
    {
        _inputSystem.OnTouch += OnTouch;
        _inputSystem.OnRelease += OnRelease;
    }

    protected override void OnDisable()
    {
        _inputSystem.OnTouch -= OnTouch;
        _inputSystem.OnRelease -= OnRelease;
    }

    private void OnTouch() => _startTouchPosition = World.Pointer.Position;

    private void OnRelease()
    {
        _endTouchPosition = World.Pointer.Position;
        var way = (_endTouchPosition - _startTouchPosition).Direction();
        // Relies on the straight ways being the first four in Ways.
        OnFourSwipe?.Invoke(GetSwipeData(Find(way, Ways.AsSpan(0, 4), FourWayAgreement)));
        OnEightSwipe?.Invoke(GetSwipeData(Find(way, Ways, EightWayAgreement)));
    }

    private static SwipeDirection Find(Vector2 way, ReadOnlySpan<(SwipeDirection Direction, Vector2 Way)> among, float agreement)
    {
        foreach (var (direction, reference) in among)
        {
            // A swipe of (0.5, 0.866) gives 0.866 with Up, which fails 0.906, then 1.366 with
            // UpRight, which passes. Straight up gives 1 with UpRight, so the diagonals must be
            // tried last.
            if (Vector2.Dot(way, reference) > agreement)
                return direction;
        }

        return SwipeDirection.None;
    }
}
