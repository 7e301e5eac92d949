using Game.Events;

namespace Game.Core;

/// <summary>
/// What the game's static classes share: the running world, and one way to make them all forget it. A static class
/// that keeps anything adds its own clean-up to <see cref="Reset"/>.
/// </summary>
public static class GameStatics
{
    private static World? _world;

    public static World World => _world
        ?? throw new InvalidOperationException($"No world is running yet. Call {nameof(GameStatics)}.{nameof(Start)} first.");

    /// <summary>What the clock on the wall shows.</summary>
    public static DateTime Now => (_world?.Wall ?? TimeProvider.System).GetUtcNow().LocalDateTime;

    /// <summary>Forgets everything about the world before, and hands out this one.</summary>
    public static void Start(World world)
    {
        if (_world == world)
            return;

        Reset();
        _world = world;
        world.Scenes.Unloaded += LetGoOfScene;
    }

    public static void Reset()
    {
        SaveHandlers.Reset();
        _world = null;
        CheatSettings.Reset();
        AnalyticsHelper.Reset();
        HobrineHandler.Reset();
        VantrelManager.Reset();
        VantrelRemoteConfig.Reset();
        EventHolders.Reset();
        Taptic.Reset();
        CoroutineRunner.Reset();
        Localization.Reset();
        Brimvale.Helpers.SafeArea.Reset();
        Brimvale.Perfomance.AdaptivePerformanceController.Reset();
        AIHandler.Reset();
    }

    /// <summary>Whatever still names one thing of an unloaded scene keeps all of it in memory.</summary>
    private static void LetGoOfScene(Scene scene)
    {
        EventHolders.ForgetPayloads();
        Localization.ForgetUnboundTexts();
        AIHandler.LetGoOf(scene);
    }
}
