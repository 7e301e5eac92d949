using System.Numerics;
using Engine;
using Game.Entity;

namespace Tests.Turrets;

/// <summary>The waves are balanced for turrets that hit. At the first site the path leads sideways past the turret, which is hardest.</summary>
public sealed class MarksmanshipTests
{
    [Theory]
    [InlineData("machine_gun", 0.85)]
    [InlineData("colt", 0.8)]
    [InlineData("plasma_gun", 0.8)]
    [InlineData("ballista", 0.8)]
    [InlineData("rocket_launcher", 0.65)]
    [InlineData("mortar", 0.8)]
    [InlineData("missile_launcher", 0.8)]
    [InlineData("gas_launcher", 0.6)]
    [InlineData("water_mines", 0.8)]
    public void Most_shots_hit_zombies_that_walk_and_run_past(string kind, double share)
    {
        using var ground = new ProvingGround();
        ground.Stand.Transform.Position = new Vector3(-5, 0, 6.5f);
        var damage = ground.Build(kind).Attack.Damage;
        var (shots, hits, watched) = (0, new List<(long Frame, BaseEnemyModel Enemy)>(), new HashSet<BaseEnemyModel>());
        ground.Model.OnAttacked += () => shots++;

        for (var i = 0; i < 90; i++)
        {
            var zombie = ground.Field.Send(new Vector3(-9 + (i * 7 % 15), 0, 12), i % 4 == 3 ? "quick_zombie" : "zombie");

            if (watched.Add(zombie.Model))
            {
                zombie.Model.OnDamageVisualize += amount => hits.AddRange(amount == damage ? [(ground.World.Time.Frame, zombie.Model)] : []);

                // Those that stand at the motorbike would be too easy.
                zombie.Model.OnTargetAttack += () => ground.World.Tweens.Call(2, zombie.Controller.ImmediatelyRemove).TiedTo(zombie.Controller.Object);
            }

            ground.Run(seconds: 2);
        }

        // A blast that reaches several enemies counts once.
        var shotsThatHit = hits.GroupBy(hit => hit.Frame).Sum(frame => frame.CountBy(hit => hit.Enemy).Max(enemy => enemy.Value));
        Assert.InRange((double)shotsThatHit / shots, share, 1);
    }
}
