namespace Game.Entity;

/// <summary>Gives a rectangle of ground round its object its own sound of footsteps.</summary>
public sealed class SoundsUnderfoot : Component
{
    /// <summary>Metres from west to east, and from south to north.</summary>
    [Authored] private readonly Vector2 _size;
    [Authored] private readonly SoundPackData _steps = null!;

    public List<AudioClip> Steps => _steps.HitSounds;

    public bool Reaches(Vector3 place)
    {
        var away = Vector3.Abs(place - Transform.Position);
        return away.X <= _size.X / 2 && away.Z <= _size.Y / 2;
    }
}
