/*
 * Checks what may pass from one scene to the next. A raid has to leave checkpoint and power at
 * home untouched, and delayed actions and bus listeners must end with the scene they belong to.
 * Each test owns its GameRun through using, so the statics are reset at its end even when an
 * assertion fails. Loading takes several frames, which is why most loads are followed by Until.
 */
using System.Numerics;
using Game;
using Game.Core;
using Game.Entity;
using Game.Events;

namespace Tests.Core;

public sealed class RaidTests
{
    [Fact]
    public void A_raid_leaves_the_home_as_it_was()
    {
        using var run = GameRun.InFirstLevel();
        var home = GeneralSaveHandler.GetCheckPoint();
        var restarts = GameRun.Hear<LevelEvents.OnRestart>();
        CharacterSaveHandler.SetCharacterPower(30);

        run.World.Scenes.Load("raid");
        run.Until(() => run.Scene == "raid");
        Assert.True(LevelSMController.IsRaid);
        // The raid is the current scene before its interface is in play, so this is waited for
        // separately.
        run.Until(() => run.Get<UISMController>().IsInGame);
        Assert.Same(run.Get<RaidSceneLoader>(), run.Get<RaidProgressHandler>().RaidSceneLoader);

        var character = run.Get<CharacterController>();
        var start = character.GetPosition();
        character.Transform.Position += new Vector3(4, 0, 4);
        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        run.Until(() => restarts.Count > 0);
        // A death in the raid leads back to where the raid began and not to the checkpoint at
        // home.
        Assert.Equal(start, character.GetPosition());

        // Power won in the raid is cleaned away before going home, so the 30 from before must be
        // left at the end and not 45.
        CharacterSaveHandler.AddCharacterPower(15, 0);
        CharacterSaveHandler.CleanRaidPower();
        run.Get<RaidSceneLoader>().UnloadRaid(run.Get<SceneLoader>().GetSceneByName("FirstLevel"));
        run.Until(() => run.Scene == "FirstLevel");
        run.Step();

        Assert.False(LevelSMController.IsRaid);
        Assert.Equal(home, run.Get<CharacterController>().GetPosition());
        Assert.Equal(30, CharacterSaveHandler.GetPower);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void Delays_end_with_the_place_in_which_they_began()
    {
        using var run = GameRun.InBareYard();
        var hasRun = false;
        run.Get<CoroutineHandler>().DelayedCoroutine(0.5f, () => hasRun = true);

        run.World.Scenes.Load("raid");
        // Twice the delay, so the action would have run if it had outlived the yard.
        run.Run(seconds: 1);

        Assert.False(hasRun);
    }

    [Fact]
    public void Nobody_from_a_place_that_was_left_listens_any_more()
    {
        using var run = GameRun.InFirstLevel();
        // InFirstLevel has switched the tutorial off, but this does not carry over to a level
        // loaded again later. Switched on here, its listeners are in both lists.
        run.Get<TutorialHandler>().Enabled = true;
        run.Run(seconds: 1);
        var listeners = Leaks.BusListeners();

        run.World.Scenes.Load("raid");
        run.Until(() => run.Scene == "raid");
        run.Step();
        run.World.Scenes.Load("FirstLevel");
        run.Until(() => run.Scene == "FirstLevel");
        run.Run(seconds: 1);

        // Both lists are taken a second after the level was ready, so that late subscribers are in
        // each. One left over from the raid or from the first visit would make them differ.
        Assert.Equal(listeners, Leaks.BusListeners());
    }
}
