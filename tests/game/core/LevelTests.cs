/*
 * Follows events through a running first level: a death and the restart after it, the pause for
 * choosing a turret, and the silence of a level that was left. The tests raise events directly on
 * the bus, then look at the scene, the time scale, the character's place and the analytics events
 * that GameRun has recorded. The run is past the intros and without tutorial, so neither gets in
 * between.
 */
using System.Numerics;
using Game.Core;
using Game.Entity;
using Game.Events;

namespace Tests.Core;

public sealed class LevelTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    [Fact]
    public void Who_dies_in_free_play_wakes_up_at_his_checkpoint()
    {
        var character = _run.Get<CharacterController>();
        // Hear gathers from the moment it is called, so both lists must exist before the death is
        // raised.
        var restarts = GameRun.Hear<LevelEvents.OnRestart>();
        var uncovered = GameRun.Hear<InputEvents.OnActivateInput>();
        var checkpoint = character.GetPosition();
        character.Transform.Position += new Vector3(5, 0, 5);

        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        // The restart does not come within the death event itself but some frames later, hence the
        // wait.
        Assert.Empty(restarts);

        _run.Until(() => restarts.Count > 0);
        Assert.False(restarts[0].IsReviev);
        Assert.Equal(checkpoint, character.GetPosition());
        // At the restart he already stands at his checkpoint, but input is not yet given back.
        // That has to come after the move, never before it.
        Assert.Empty(uncovered);

        _run.Until(() => uncovered.Count > 0);
        Assert.Contains(_run.Events, line => line.StartsWith("character_death") && line.EndsWith("loot death"));
    }

    [Fact]
    public void The_game_stands_still_until_a_turret_is_chosen()
    {
        var ui = _run.Get<UISMController>();

        GameRun.Raise(new InteractionEvents.OnUpgrade());
        // Read without a step in between: time stops while the event is still being raised.
        Assert.Equal((0, false), (_run.World.Time.Scale, ui.IsInGame));

        GameRun.Raise(new UIEvents.OnUpgradeGet(1, null!));
        Assert.Equal((1, true), (_run.World.Time.Scale, ui.IsInGame));
    }

    [Fact]
    public void Nobody_acts_any_more_once_his_level_is_gone()
    {
        // The level is left from within the shop, and the time scale of 1 expected in the intro
        // shows that nothing of this state goes along.
        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        var loader = _run.Get<SceneLoader>();
        loader.LoadScene(loader.GetSceneByName("Intro"));
        _run.Run(seconds: 0.1f);
        Assert.Equal(("Intro", 1), (_run.Scene, _run.World.Time.Scale));

        // In a live level these would lead to a death or a wave. A listener left over from the old
        // level would give itself away by such an analytics event or by a logged error.
        GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        GameRun.Raise(new LevelEvents.OnLevelStart());
        GameRun.Raise(new LevelEvents.OnLoseEnter());
        GameRun.Raise(new UIEvents.OnStartButton());
        GameRun.Raise(new UIEvents.OnRestart());

        Assert.DoesNotContain(_run.Events, line => line.StartsWith("character_death") || line.StartsWith("start_wave"));
        Assert.Empty(_run.Errors);
    }

    public void Dispose() => _run.Dispose();
}
