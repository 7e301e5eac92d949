namespace Game.Core;

/// <summary>Starts the tune of its scene.</summary>
public sealed class LevelMusicSetter : Component
{
    [Authored] private readonly AudioClip _music = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    protected override void OnStart() => _soundHandler.PlayMusic(_music);
}
