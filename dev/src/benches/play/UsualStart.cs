namespace Dev.Benches;

/// <summary>Gives a journey's world what a player's has, so that both cost the same.</summary>
internal static class UsualStart
{
    /// <summary>Sound, all content and a window of 1280 × 720 at medium quality, which draws when it is told to.</summary>
    public static StillWindow Open(World world)
    {
        world.Sound.OpenSpeakers();
        WarmUp.Begin(world);
        world.Content.Prepare();
        KeepMediumQuality(world);
        return new StillWindow(world, 1280, 720);
    }

    public static void KeepMediumQuality(World world) => world.Scenes.Loaded += _ => world.KeepQuality(Quality.Medium);
}
