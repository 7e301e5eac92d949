/*
 * Sets three kinds of enemy on three kinds of victim, nine pairings in all, and waits until the
 * victim reports damage. One set of names collects whoever was hurt.
 */
using System.Numerics;
using Game.Entity;
using Tests.People;

namespace Tests.Enemies;

public sealed class ReachTests
{
    public static MatrixTheoryData<string, string> Encounters => new(["zombie_3", "quick_zombie_3", "huge_zombie_3"], ["player", "companion", "motorbike"]);

    [Theory]
    [MemberData(nameof(Encounters))]
    public void Whoever_stands_before_an_enemy_loses_health(string enemy, string victim)
    {
        using var camp = Camp.With(1);
        var (player, motorbike) = (camp.Run.Get<CharacterController>(), camp.Run.Find<MotorbikeController>());
        var hurt = new HashSet<string>();
        player.Get<StateSwitcherCharacterView>()!.Model.OnDamaged += (_, _) => hurt.Add("player");
        camp.Rowan.Model.OnDamaged += (_, _) => hurt.Add("companion");
        motorbike.Get<MotionMotorbikeView>()!.Model.OnDamaged += () => hurt.Add("motorbike");

        // Whoever is not the victim stands far off, so that he does not draw the enemy away. For
        // the motorbike both people leave and it stays where it is.
        var (yard, farAway) = (new Vector3(0, 0, 11), new Vector3(-14, 0, -11));
        player.Transform.Position = victim == "player" ? yard : farAway;
        camp.Rowan.Transform.Position = victim == "companion" ? yard : farAway;
        camp.BeginWave();
        camp.Send(yard + new Vector3(0, 0, 3), enemy);

        // This wait is the whole check.
        camp.Run.Until(() => hurt.Contains(victim));
    }
}
