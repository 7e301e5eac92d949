namespace Game.MiniGame;

/// <summary>Keeps its object turned to a target, upright as its parent sees it.</summary>
public sealed class FacesTarget : Component
{
    [Authored] private readonly Transform _target = null!;

    /// <summary>Turns left and right only.</summary>
    [Authored] private readonly bool _staysLevel;

    protected override void OnEnable() => Turn();

    protected override void OnAfterFrame() => Turn();

    private void Turn()
    {
        var way = _target.Position - Transform.Position;
        way = Transform.Parent?.DirectionFromWorld(way) ?? way;
        Transform.LocalRotation = Maths.LookRotation(_staysLevel ? way.Flat() : way);
    }
}
