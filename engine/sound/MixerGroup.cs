namespace Engine;

/// <summary>Sources that the player makes louder or softer together.</summary>
public enum MixerGroup
{
    /// <summary>Ruled by the parameter "soundVolume".</summary>
    Sound,

    /// <summary>Ruled by the parameter "musicVolume".</summary>
    Music,
}
