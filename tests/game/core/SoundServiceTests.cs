/*
 * Checks that the sound and haptic services obey the saved settings. SavedGame supplies a store
 * and a running world, and MakeService copies a service from the project's sound template into it.
 * The tests change settings through the store, the service or SettingsSaveHandler, then read mixer
 * volumes or count pulses.
 */
using Engine;
using Game;
using Game.Core;
using Tests.Data;

namespace Tests.Core;

public sealed class SoundServiceTests : IDisposable
{
    private readonly SavedGame _game = new();

    private World World => _game.Running.World;

    /// <summary>
    /// Volumes turn into decibels as 20 * log10(value): 0.5 gives -6.02 and 1 gives 0. A value of 0
    /// and a switched-off channel both give the floor of -80.
    /// </summary>
    [Theory]
    [InlineData(true, 0.5f, true, 1, -6.02f, 0)]
    [InlineData(true, 1, false, 0.5f, 0, -80)]
    [InlineData(false, 1, true, 0, -80, -80)]
    public void Volumes_follow_the_settings_as_soon_as_those_are_there(
        bool hasMusic, float music, bool hasSound, float sound, float musicDecibels, float soundDecibels)
    {
        var settings = _game.Store.Data.GameSettings;
        (settings.IsMusic, settings.MusicValue, settings.IsSound, settings.SoundValue) = (hasMusic, music, hasSound, sound);

        // The service is there before the game has read its save.
        GameStatics.Reset();
        MakeService<SoundHandler>();
        _game.Running.Step();
        Assert.Equal(0, World.Sound.VolumeOf("musicVolume"));

        // No step follows, so the service has to react to the settings during this call.
        SettingsSaveHandler.Initialize(_game.Store);
        Assert.Equal(musicDecibels, World.Sound.VolumeOf("musicVolume"), 0.01f);
        Assert.Equal(soundDecibels, World.Sound.VolumeOf("soundVolume"), 0.01f);
    }

    [Fact]
    public void Switching_the_music_off_and_on_brings_its_volume_back()
    {
        var service = MakeService<SoundHandler>();
        service.SetMusicVolume(0.5f, isSave: true);

        service.SetMusicToggle(false);
        Assert.Equal(Audio.Silence, World.Sound.VolumeOf("musicVolume"));
        Assert.False(SettingsSaveHandler.IsMusic);

        // The switch must leave the stored 0.5 alone, or there would be no volume to return to.
        service.SetMusicToggle(true);
        Assert.Equal(-6.02f, World.Sound.VolumeOf("musicVolume"), 0.01f);
    }

    [Fact]
    public void Pulses_keep_their_distance_also_in_a_paused_game()
    {
        var service = MakeService<HapticController>();
        _game.Running.Step();
        World.Time.Scale = 0;

        service.LootHit();
        _game.Running.Run(0.1f);
        // Only 0.1 seconds after the loot pulse, this one is dropped, so both kinds share one
        // distance. At 0.35 seconds a pulse gets through again.
        service.ShootHit();
        Assert.Equal(1, Taptic.Pulses);

        _game.Running.Run(0.25f);
        service.LootHit();
        Assert.Equal(2, Taptic.Pulses);

        SettingsSaveHandler.SaveVibrationToggle(false);
        // A full second rules out the distance as the reason for silence and leaves the setting.
        _game.Running.Run(1);
        service.LootHit();
        Assert.Equal(2, Taptic.Pulses);
    }

    public void Dispose() => _game.Dispose();

    private T MakeService<T>() where T : Component => World.Objects.Copy(World.Templates.Get<T>("project/sound"));
}
