/*
 * Checks when a source plays and when it is heard, without recording anything. The two differ:
 * IsPlaying follows the time of the sound, while IsHeard also needs a free place in its family and
 * in the whole mix. Play spawns a source in a TestWorld and starts it; Run and Step then let time
 * pass, and places are given anew in a step. Tone is enough where only the length counts, while
 * tests about places need real clips by name.
 */
using System.Numerics;
using Engine;

namespace Tests.Sound;

public sealed class SourceTests : IDisposable
{
    private readonly TestWorld _world = new();

    /// <summary>
    /// A clip of one second lasts 1 / pitch seconds: pitch 2 ends it after 0.5. The test looks 0.1
    /// seconds before that end and 0.1 after it.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0.5f)]
    [InlineData(0.5f, 2)]
    public void A_sound_takes_its_real_time_also_in_a_paused_game(float pitch, float seconds)
    {
        // Game time stands still, so only real time can bring the sound to its end.
        _world.World.Time.Scale = 0;
        var source = Play(Tone(seconds: 1), pitch: pitch);

        _world.Run(seconds - 0.1f);
        Assert.True(source.IsPlaying);

        _world.Run(0.2f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_new_play_replaces_the_old_one_and_another_clip_ends_it()
    {
        var source = Play(Tone(seconds: 1));
        _world.Run(0.6f);
        // Starts from the beginning. Without that, the clip of one second would be over after 0.6
        // + 0.6 seconds.
        source.Play();
        _world.Run(0.6f);
        Assert.True(source.IsPlaying);

        // Ends the sound at once, with no step in between.
        source.Clip = Tone(seconds: 1);
        Assert.False(source.IsPlaying);

        source.Clip = null;
        // Without a clip, Play does nothing and doesn't throw.
        source.Play();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_switched_off_object_ends_its_loop_and_lets_a_single_sound_ring_out()
    {
        var loop = Play(Tone(seconds: 0.1f), loop: true);
        var single = Play(Tone(seconds: 1));
        // Muting only silences a loop: after 0.5 seconds, five times its length, it still counts
        // as playing.
        loop.IsMuted = true;
        _world.Run(0.5f);
        Assert.True(loop.IsPlaying);

        loop.Object.SetActive(false);
        // Half of the single sound is left, so it has something to ring out.
        single.Object.SetActive(false);
        _world.Step();

        Assert.False(loop.IsPlaying);
        Assert.True(single.IsPlaying);
    }

    [Fact]
    public void A_newcomer_to_a_full_family_stays_silent_and_a_loop_comes_in_later()
    {
        var guns = Enumerable.Range(0, 5).Select(_ => Play(Clip("gun_sniper.1"))).ToList();
        // Four shots fill the family. The fifth plays on unheard instead of pushing out an older
        // one.
        Assert.Equal([true, true, true, true, false], guns.Select(gun => gun.IsHeard));
        Assert.True(guns[4].IsPlaying);

        // The spin shares the family of the shots, so it finds no place either. As a loop it gets
        // its chance again in the step after a shot has stopped.
        var spinning = Play(Clip("gun_spin"), loop: true);
        Assert.False(spinning.IsHeard);

        guns[0].Stop();
        _world.Step();
        Assert.True(spinning.IsHeard);
    }

    [Fact]
    public void A_muted_loop_makes_room_for_another()
    {
        var yard = Play(Clip("day"), loop: true);
        var film = Play(Clip("intro"), loop: true);
        // Both loops compete for a single place, and the first one has it.
        Assert.Equal((true, false), (yard.IsHeard, film.IsHeard));

        yard.IsMuted = true;
        _world.Step();
        Assert.Equal((false, true), (yard.IsHeard, film.IsHeard));
        Assert.True(yard.IsPlaying);
    }

    [Fact]
    public void A_local_sound_is_heard_near_the_picture_and_its_loop_only_while_the_game_goes_on()
    {
        var camera = _world.World.Cameras.Pose;
        // Ten units along the camera's own z axis, turned into the world. Added to its position
        // this is in front, subtracted it is behind.
        var ahead = Vector3.Transform(new Vector3(0, 0, 10), camera.Rotation);
        var hum = Play(Tone(seconds: 1), loop: true);
        hum.IsLocal = true;

        Assert.True(IsHeard(camera.Position + ahead, scale: 1));
        Assert.False(IsHeard(camera.Position + ahead, scale: 0));
        Assert.False(IsHeard(camera.Position - ahead, scale: 1));

        // Steps before it asks, because place and time scale take effect on a playing source only
        // then.
        bool IsHeard(Vector3 place, float scale)
        {
            (hum.Transform.Position, _world.World.Time.Scale) = (place, scale);
            _world.Step();
            return hum.IsHeard;
        }
    }

    [Fact]
    public void A_full_ear_makes_room_for_the_more_important()
    {
        string[] clips = ["t_rocket.1", "z_death.1", "gun_sniper.1", "blast_large.1", "step_sand.1", "hit_wood.1", "get_glass", "ui_gems"];
        // Asks for 48 sounds at once. ToList matters: without it, each count below would play the
        // whole crowd again.
        var crowd = clips.SelectMany(clip => Enumerable.Range(0, 6).Select(_ => Play(Clip(clip)))).ToList();
        var steps = crowd.Where(source => source.Clip!.Name == "step_sand.1").ToList();
        Assert.Equal(Audio.MostAtOnce, crowd.Count(source => source.IsHeard));
        Assert.Equal(2, steps.Count(source => source.IsHeard));

        // The mix is full, so the alarm must take a place from something else: one of the two
        // steps falls silent. Thunder ranks too low to do the same.
        Assert.True(Play(Clip("moto_alarm")).IsHeard);
        Assert.Equal(1, steps.Count(source => source.IsHeard));
        Assert.False(Play(Clip("thunder.1")).IsHeard);
    }

    [Fact]
    public void Volumes_are_decibels_under_their_own_names()
    {
        var sound = _world.World.Sound;
        sound.SetVolume("musicVolume", -6);

        Assert.Equal((-6, 0), (sound.VolumeOf("musicVolume"), sound.VolumeOf("soundVolume")));
        // The message must list the names that do exist, so that a wrong one is easy to correct.
        Assert.Contains("musicVolume", Assert.Throws<ArgumentException>(() => sound.SetVolume("music", 0)).Message);
    }

    [Fact]
    public void Every_sound_can_be_decoded_and_has_its_family()
    {
        var folder = Path.Combine(_world.World.Options.ContentFolder, "sounds");
        var clips = Directory.GetFiles(folder).Where(file => !file.EndsWith(".json")).Select(file => Clip(Path.GetFileNameWithoutExtension(file))).ToList();

        // Without this, an empty folder would pass, as there would be no clip to check.
        Assert.True(clips.Count > 200);
        Assert.All(clips, clip => Assert.True(clip.Seconds > 0.05f, clip.Name));
        _world.Step();
        Assert.Empty(_world.Logged);
    }

    [Fact]
    public void A_broken_file_stays_silent_and_is_reported()
    {
        var clips = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(clips, "sounds"));
        // Only the four letters that every Ogg page starts with, so the file looks right and
        // breaks off at once.
        File.WriteAllText(Path.Combine(clips, "sounds", "torn.ogg"), "OggS");
        using var world = new TestWorld(new WorldOptions { ContentFolder = clips });

        // Get returns an empty clip and doesn't throw; the failure appears only in the log.
        Assert.Equal(0, world.World.Assets.Get<AudioClip>("torn").Seconds);
        world.Step();

        Assert.Contains("torn.ogg", Assert.Single(world.Logged).Text);
        Directory.Delete(clips, recursive: true);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// All samples are zero, as only the length matters here.
    /// </summary>
    private static AudioClip Tone(float seconds) => new(new short[(int)(seconds * AudioClip.Rate)]);

    private AudioClip Clip(string name) => _world.World.Assets.Get<AudioClip>(name);

    private AudioSource Play(AudioClip clip, bool loop = false, float pitch = 1)
    {
        var source = _world.Spawn<AudioSource>();
        (source.Clip, source.Loops, source.Pitch) = (clip, loop, pitch);
        source.Play();
        return source;
    }
}
