/*
 * Checks weather, light and fog in a running level. With puts a weather number into the
 * preferences before the game starts, since the choice is made on loading; the tests then step the
 * run and read what the world draws. Lamps, shades and explosions are tested through the events or
 * effects that switch them on. Every test builds and disposes its own run, and needs to step it
 * before a change can be seen.
 */
using Engine;
using Game.Core;
using Game.Entity;
using Game.Events;

namespace Tests.Core;

public sealed class WeatherTests
{
    [Theory]
    [InlineData("0", "clear", 0, "ring")]
    [InlineData("1", "fog", 1, "wood")]
    [InlineData("2", "thunderstorm", 1, "rubber")]
    public void The_weather_stays_from_scene_to_scene(string saved, string name, int effects, string picture)
    {
        using var run = GameRun.InFirstLevel(With(saved));
        var weather = run.Get<WeatherController>();
        var sign = run.World.Objects.Current.Services.Copy(run.World.Templates.Get("range/weather_sign")).Get<Image>()!;
        // The sign is copied into a game that already has its weather, and needs a step to choose
        // its picture.
        run.Step();

        Assert.Equal(name, weather.CurrentWeather!.Name);
        Assert.Equal(effects, Effects(run));
        Assert.Equal(name != "clear", run.Get<SoundHandler>().HasWeather);
        Assert.Equal(name == "fog" ? "enemy_in_fog" : "enemy", run.Find<AnimationEventsEnemyView>().Get<ModelRenderer>()!.Materials[0].Name);
        Assert.Same(run.World.Assets.Get<Sprite>(picture), sign.Sprite);
        Assert.Equal(saved, run.World.Preferences.GetText("WEATHER"));
        Assert.Empty(run.Errors);
    }

    /// <summary>
    /// One number is out of range and one text is no number. The default of -1 makes the check fail
    /// too if no new weather was saved.
    /// </summary>
    [Theory]
    [InlineData("7")]
    [InlineData("fine")]
    public void Weather_that_nobody_knows_is_drawn_anew(string saved)
    {
        using var run = GameRun.InFirstLevel(With(saved));

        Assert.InRange(run.World.Preferences.GetInt("WEATHER", -1), 0, 2);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Lightning_is_seen_and_over()
    {
        using var run = GameRun.InFirstLevel(With("2"));
        var flashes = new List<double>();

        // Watches 150 seconds frame by frame. Despite its name, brightest holds the brightness of
        // the frame before, so a flash counts once, as it rises above 2: the values 1, 3, 4, 1, 3
        // make two flashes.
        for (var (brightest, passed) = (1f, 0f); passed < 150; passed += TestWorld.Frame)
        {
            run.Step();
            var sun = run.World.Drawing.Light.SunIntensity;

            if (sun > 2 && brightest <= 2)
                flashes.Add(run.World.Time.Now);

            brightest = sun;
        }

        // Seven flashes would need six gaps of at least 25 seconds, 150 in all, and so do not fit.
        Assert.InRange(flashes.Count, 2, 6);
        Assert.All(flashes.Zip(flashes.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 25, 72));
    }

    [Fact]
    public void A_film_clears_the_air_even_while_the_morning_turns_into_day()
    {
        using var run = GameRun.InFirstLevel(With("1"));
        var air = run.World.Objects.Copy(run.World.Templates.Get("films/parts/clear_air")).Get<FogController>()!;

        // The level itself is foggy, so a far FogEnd can only come from the preset, and must come
        // near again after SetDefault.
        air.SetPreset();
        run.Run(1);
        Assert.InRange(run.World.Drawing.Light.FogEnd, 80, 100);

        air.SetDefault();
        run.Run(1);
        Assert.InRange(run.World.Drawing.Light.FogEnd, 30, 40);
    }

    [Fact]
    public void Lamps_burn_and_marks_are_shaded_during_a_wave_only()
    {
        using var run = GameRun.InFirstLevel(task: 10);
        var lamp = run.Find<EveningLamp>().Object.Get<Lamp>()!;
        var shade = run.World.Objects.Find<EveningShade>()!.Object.Get<Highlight>()!;
        // Must be read before the wave begins, as the evening is measured against it and the day
        // has to return to it exactly.
        var byDay = lamp.Intensity;

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        run.Run(Daylight.ChangeSeconds);
        Assert.True(lamp.Intensity > byDay + 0.3f && shade is { Enabled: true, Overlay: > 0.4f });

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        // The extra tenth lets the change end completely, because the lamp is compared for
        // equality here; in the evening a lower limit was enough.
        run.Run(Daylight.ChangeSeconds + 0.1f);
        Assert.Equal((byDay, false), (lamp.Intensity, shade.Enabled));
    }

    [Fact]
    public void An_explosion_lights_up_the_ground_while_it_burns()
    {
        using var run = GameRun.InBareYard();
        var explosion = run.World.Objects.Copy(run.World.Templates.Get("effects/explosion"));
        var lamp = explosion.GetInChildren<Lamp>()!;

        explosion.Get<ParticleSystem>()!.Play();
        run.Run(0.1f);
        Assert.True(lamp.Intensity > 0.5f);

        // 0.7 seconds after the start the light must be fully out, not just dim.
        run.Run(0.6f);
        Assert.Equal(0, lamp.Intensity);
    }

    private static DataFolder With(string weather)
    {
        var files = new DataFolder();
        files.Write("Preferences.json", System.Text.Encoding.UTF8.GetBytes($$"""{"WEATHER":"{{weather}}"}"""));
        return files;
    }

    /// <summary>
    /// Counts the children of the character by name, so a renamed effect would be counted as none.
    /// </summary>
    private static int Effects(GameRun run) =>
        run.Get<CharacterController>().Transform.Children.Count(child => child.Object.Name is "fog" or "rain");
}
