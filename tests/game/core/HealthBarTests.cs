/*
 * Checks how a health bar moves and fades over time. Each test gets a fresh copy of the friend
 * template in a bare TestWorld, changes the health and lets time pass with Run. Nearly all waits
 * are computed from the durations in GameConfig with a small margin, so the tests follow when
 * those are tuned. The last test draws a whole fight and counts the garbage it leaves.
 */
using Engine;
using Game.Config;
using Game.Core;
using Game.Entity;
using Tests.Ui;

namespace Tests.Core;

public sealed class HealthBarTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly HealthBar _bar;
    private readonly Image _health;
    private readonly Image _lost;

    public HealthBarTests()
    {
        _bar = _world.World.Objects.Copy(_world.World.Templates.Get<HealthBar>("health_bars/friend"));
        // The two fills are found by the names of their objects in the template. Renaming one
        // there makes the constructor throw, and with it all tests here fail.
        _health = _bar.Object.Find("Health")!.Get<Image>()!;
        _lost = _bar.Object.Find("Lost")!.Get<Image>()!;
        _bar.Init();
    }

    private static EnemyHealthBarConfig Filling => GameConfig.Instance.Enemy.HealthBar;

    [Fact]
    public void A_hit_shows_what_it_took_before_that_is_gone_too()
    {
        _bar.UpdateHealth(50, 100);
        // The margin of 0.05 s lets the health fill arrive at 0.5 while the other still waits at
        // 1. This holds as long as the damage delay is longer than this wait.
        _world.Run(Filling.HealthUpdateDuration + 0.05f);
        Assert.Equal((0.5f, 1), (_health.Fill, _lost.Fill));

        _world.Run(Filling.DamageUpdateDelay + Filling.DamageUpdateDuration);
        Assert.Equal((0.5f, 0.5f), (_health.Fill, _lost.Fill));

        _bar.RecoverHealth(80, 100);
        // Healing turns the order round: just before the delay ends, the lost fill is already past
        // 0.7 on its way to 0.8, while the health fill still stands at 0.5.
        _world.Run(Filling.DamageUpdateDelay - 0.05f);
        Assert.Equal(0.5f, _health.Fill);
        Assert.True(_lost.Fill > 0.7f);
    }

    [Fact]
    public void A_bar_hides_once_when_nothing_has_changed_for_a_while()
    {
        var hidden = 0;
        _bar.OnDeactivated += () => hidden++;
        var fading = GameConfig.Instance.UI.HealthBar;

        // The health goes 90, 89, 88, 87, so each update is a real change, and each comes 0.1 s
        // before the bar's life would end. The bar stays only if every change starts that time
        // again.
        for (var i = 0; i < 4; i++)
        {
            _bar.UpdateHealth(90 - i, 100);
            _world.Run(fading.LifeTime - 0.1f);
        }

        Assert.True(_bar.IsRunning);
        Assert.Equal(0, hidden);

        // 0.1 s of life is left, then comes the fade, and another 0.1 s is margin.
        _world.Run(fading.FadingDuration + 0.2f);
        Assert.False(_bar.IsRunning);
        Assert.Equal(1, hidden);
    }

    [Fact]
    public void Hiding_at_once_ends_a_fade_that_is_under_way()
    {
        var hidden = 0;
        _bar.OnDeactivated += () => hidden++;

        _bar.Activate();
        _bar.SmoothDeactivate();
        _world.Step();
        // Comes one step into the fade. The second that follows gives a fade that was not ended
        // the time to report a second time.
        _bar.Deactivate();
        _world.Run(1);

        Assert.Equal(1, hidden);
    }

    [Fact]
    public void A_fight_leaves_no_garbage()
    {
        var numbers = _world.World.Objects.Copy(_world.World.Templates.Get<DamageVisualizeHandler>("damage_numbers/numbers"));
        numbers.Initialize();
        var easel = new Easel();
        var health = 1000;

        // Easel, numbers and bar are made outside, so that making them is not counted. Lowering
        // the health at each pass makes every hit a change that the bar has to show.
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 30; i++)
            {
                _bar.UpdateHealth(--health, 1000);
                numbers.VisualizeDamage(i);
                numbers.VisualizerCritDamage(140, numbers.Transform.Position);
                _world.Run(0.05f);
                _world.World.Ui.Draw(easel, 1280, 720);
            }
        }));
    }

    public void Dispose()
    {
        GameStatics.Reset();
        _world.Dispose();
    }
}
