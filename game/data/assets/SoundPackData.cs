using System.Diagnostics.CodeAnalysis;

namespace Game.Data;

/// <summary>Sounds that take turns, so that blows and shots don't all sound alike.</summary>
[Authored]
public sealed class SoundPackData : Asset
{
    public List<AudioClip> HitSounds { get; init; } = [];

    /// <summary>
    /// The clip at a place of the list. Past its end it answers false, with the first clip: a caller that walks through the
    /// list goes on at 1 then, and otherwise at the next place.
    /// </summary>
    public bool TryGetNextSound(int index, [MaybeNullWhen(false)] out AudioClip clip)
    {
        var isWithin = index < HitSounds.Count;
        clip = isWithin ? HitSounds[index] : HitSounds.FirstOrDefault();
        return isWithin;
    }

    /// <summary>Plays one by chance, instead of whatever the source was playing. Without sounds there is silence.</summary>
    public void PlayAny(AudioSource source)
    {
        source.Stop();
        source.Clip = HitSounds.Count == 0 ? null : source.World.Random.Pick(HitSounds);
        source.Play();
    }
}
