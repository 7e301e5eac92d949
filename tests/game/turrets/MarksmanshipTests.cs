using System.Numerics;
using Engine;
using Game.Data;
using Game.Entity;
using Tests.Progression;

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

        // However strong both are in the game, a zombie bears so many hits that no shot of a salvo comes too late.
        foreach (var enemy in (string[])["zombie", "quick_zombie"])
            TaskYard.Author(ground.World.Assets.Get<EnemyData>(enemy), "<Health>k__BackingField", 4 * damage);

        var (shots, hits, watched) = (0, new List<(long Frame, BaseEnemyModel Enemy, int Damage)>(), new HashSet<BaseEnemyModel>());
        ground.Model.OnAttacked += () => shots++;

        for (var i = 0; i < 90; i++)
        {
            var zombie = ground.Field.Send(new Vector3(-9 + (i * 7 % 15), 0, 12), i % 4 == 3 ? "quick_zombie" : "zombie");

            if (watched.Add(zombie.Model))
            {
                zombie.Model.OnDamageVisualize += amount => hits.Add((ground.World.Time.Frame, zombie.Model, amount));

                // Those that stand at the motorbike would be too easy.
                zombie.Model.OnTargetAttack += () => ground.World.Tweens.Call(2, zombie.Controller.ImmediatelyRemove).TiedTo(zombie.Controller.Object);
            }

            ground.Run(seconds: 2);
        }

        // A blast that reaches several enemies counts once, and what it leaves on the ground, which hurts less, not at all.
        var shotsThatHit = hits.Where(hit => hit.Damage == hits.Max(other => other.Damage)).GroupBy(hit => hit.Frame).Sum(frame => frame.CountBy(hit => hit.Enemy).Max(enemy => enemy.Value));
        Assert.InRange((double)shotsThatHit / shots, share, 1);
    }
}
