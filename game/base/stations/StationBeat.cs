namespace Game.Entity;

/// <summary>Throws sparks and sounds at each stroke of a station's work animation. It lies beside the animator.</summary>
public sealed class StationBeat : Component
{
    [Authored, FillsItself] private readonly AudioSource _voice = null!;
    [Authored] private readonly SoundPackData _strokes = null!;
    [Authored] private readonly ParticleSystem? _sparks;

    /// <summary>Metres within which the character hears it.</summary>
    [Authored] private readonly float _earshot = 8;

    [Inject] private readonly CharacterController _character = null!;

    /// <summary>Called by the animation.</summary>
    public void Strike()
    {
        _sparks?.Play();

        if (Vector3.Distance(_character.GetPosition(), Transform.Position) <= _earshot)
            _strokes.PlayAny(_voice);
    }
}
