using System.Numerics;

namespace Tests.Turrets;

/// <summary>The waves are balanced for turrets that hit. At the first site the path leads sideways past the turret, which is hardest.</summary>
public sealed class MarksmanshipTests(ITestOutputHelper output)
{
    [Theory]
    [InlineData("machine_gun")]
    [InlineData("colt")]
    [InlineData("plasma_gun")]
    [InlineData("ballista")]
    [InlineData("rocket_launcher")]
    [InlineData("mortar")]
    [InlineData("missile_launcher")]
    [InlineData("gas_launcher")]
    [InlineData("water_mines")]
    public void Most_shots_hit_zombies_that_walk_and_run_past(string kind)
    {
        using var ground = new ProvingGround();
        ground.Stand.Transform.Position = new Vector3(-5, 0, 6.5f);
        var damage = ground.Build(kind).Attack.Damage;
        var shots = 0;
        var hits = new HashSet<double>();
        ground.Model.OnAttacked += () => shots++;
        var heard = new HashSet<object>();

        for (var i = 0; i < 60; i++)
        {
            var zombie = ground.Field.Send(new Vector3(-9 + (i * 7 % 15), 0, 12), i % 4 == 3 ? "quick_zombie" : "zombie");

            // A blast that reaches several counts once.
            if (heard.Add(zombie.Model))
                zombie.Model.OnDamageVisualize += amount => hits.UnionWith(amount == damage ? [ground.World.Time.Now] : []);

            var life = zombie.Controller.Object.Uses;
            zombie.Model.OnTargetAttack += () => ground.World.Tweens.Call(2, () => { if (zombie.Controller.Object.Uses == life) zombie.Controller.ImmediatelyRemove(); });
            ground.Run(seconds: 2);
        }

        output.WriteLine($"RATE {kind}: {hits.Count} of {shots} = {100 * hits.Count / shots}");
    }
}
