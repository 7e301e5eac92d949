/*
 * Plays the level through a simulated player, once from the first steps to the first victory and
 * once through nine waves. The tests move a Defender, let the game run until something has
 * happened, and then read the events heard and the static save handlers. The second test swaps its
 * Defender three times for one that starts from the same files, so progress has to survive a
 * restart.
 */
using System.Numerics;
using Game;
using Game.Entity;
using Game.Events;
using Game.UI;
using Tests.Base;
using Tests.Core;
using Activator = Game.Entity.Activator;

namespace Tests.Enemies;

public sealed class LevelOfWavesTests
{
    [Fact]
    public void A_newcomer_wins_the_first_wave_within_three_minutes()
    {
        using var player = new Defender();
        var invitations = GameRun.Hear<UIEvents.OnStartButtonActivate>();
        var motorbike = player.Run.Get<MotorbikeController>();

        // He chops by himself where he stands.
        player.WalkTo(new Vector3(1.7f, 0, -8.4f));
        // The motorbike is free once it has ridden home, which is the origin of the level.
        player.FightUntil(() => motorbike.GetPosition().Length() < 0.2f);

        // The pistol brings two zombies to try it on.
        player.WalkTo(new Vector3(13.2f, 0, -8.7f));
        var kills = GameRun.Hear<WaveEvents.OnEnemyKilled>();
        player.FightUntil(() => kills.Count == 2);

        // A row of log piles brings the wood that his first turret still lacks.
        var builder = new Builder(site: 1, player.Run);

        // Visits x = 12.6, 10.3, 8 and so on, and ends when no price of the site is unpaid.
        for (var x = 12.6f; builder.Site.Data.Resources.Exists(price => builder.Owns(price.Data.Name) < price.Capacity); x -= 2.3f)
        {
            player.WalkTo(new Vector3(x, 0, -9.5f));
            player.Run.Run(seconds: 6);
        }

        player.WalkTo(new Vector3(3, 0, 4));
        player.WalkTo(builder.Mark);
        player.Run.Until(() => builder.IsChoosing);
        player.Run.Run(seconds: 0.5f);
        builder.Choose();
        player.Run.Until(builder.Sees<ClaimButton>);
        builder.Claim();

        player.WalkTo(new Vector3(0, 0, 4));
        player.WalkTo(new Vector3(0, 0, 9));
        player.Run.Step();
        Assert.Single(invitations);
        Assert.True(player.Run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        // The power gathered on the way has to meet the demand of the first wave.
        Assert.InRange(CharacterSaveHandler.GetPower, territory.GetEnemyWaveBy(0).LevelData.WaveCondition.RequiredPower, int.MaxValue);

        player.WinWave();
        // Simulated seconds, so the speed of the machine does not matter.
        Assert.InRange(player.Run.World.Time.Now, 30, 180);
        player.Run.Until(() => player.Run.Find<Activator>().Object.IsActive);
    }

    [Fact]
    public void Nine_waves_free_the_level_whenever_the_player_takes_a_break()
    {
        // Without "using", because the variable is given a new Defender further down.
        var player = new Defender();
        player.FreeMotorbike();
        player.MendNorthGate();
        player.ImproveGun(times: 11);

        for (var wave = 1; wave <= 9; wave++)
        {
            player.WinWave();
            Assert.Empty(player.Run.Errors);

            // In the middle of a territory, and between two.
            if (wave is 2 or 3 or 6)
            {
                player.Dispose();
                player = new Defender(player.Run.Files);
                player.FightForTurrets();
            }
        }

        Assert.Equal((3, 0), (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex));
        // One stop for the way home, one for the gate and three for the territories.
        Assert.Equal(5, MotoSaveHandler.ProgressIndex);
        player.Dispose();
    }
}
