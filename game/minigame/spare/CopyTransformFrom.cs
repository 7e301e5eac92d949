namespace Game.MiniGame;

/// <summary>Puts its object where another one is, as when a film's double takes over from an actor.</summary>
public sealed class CopyTransformFrom : Component
{
    [Authored] private readonly Transform _target = null!;

    public void Copy()
    {
        Transform.SetPose(_target.Position, _target.Rotation);
        Transform.LocalScale = _target.LocalScale;
    }
}
