namespace Game.NPCs;

/// <summary>A cage or a wardrobe: its doors swing open, and the figure inside steps out.</summary>
public sealed class Confinement : Component
{
    private const float SwingSeconds = 0.45f;

    [Authored] private readonly List<Door> _doors = [];
    [Authored] private readonly Transform _figure = null!;
    [Authored] private readonly Transform _inside = null!;
    [Authored] private readonly Transform _outside = null!;

    /// <summary>Seconds after the opening at which the figure's step begins and ends. They follow its clip.</summary>
    [Authored] private readonly FloatRange _step;

    [Authored, FillsItself] private readonly AudioSource? _hinges;

    private Tween _opening;

    public void Close() => Pose(opening: 0, _inside);

    public void Open()
    {
        var opening = World.Tweens.Sequence();

        foreach (var door in _doors)
            opening.Insert(0, door.Hinge.TweenLocalRotation(Angles.Yaw(door.OpenAngle), SwingSeconds).Ease(Ease.OutBack));

        _opening = opening.Insert(_step.From, _figure.TweenPosition(_outside.Position, _step.To - _step.From).Ease(Ease.InOutSine));
        _hinges?.Play();
    }

    /// <summary>As it looks after <see cref="Open"/>, at once.</summary>
    public void StandOpen() => Pose(opening: 1, _outside);

    private void Pose(float opening, Transform place)
    {
        _opening.Kill();
        _figure.Position = place.Position;

        foreach (var door in _doors)
            door.Hinge.LocalRotation = Angles.Yaw(door.OpenAngle * opening);
    }

    /// <param name="OpenAngle">Degrees to the right.</param>
    public readonly record struct Door(Transform Hinge, float OpenAngle);
}
