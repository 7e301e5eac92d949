/*
 * Tries parts of screens in a scene of their own, "spare_screens": the plain result of a gun
 * upgrade, a turret card with a bare figure, and a row of choice buttons. All the tests go through
 * _visit, which Dispose ends.
 */
using Engine;
using Game.Config;
using Game.Data;
using Game.UI;
using SaveLoadSystem;
using Tests.Base;

namespace Tests.Screens;

/// <summary>Parts of screens that an author may use, and the first level doesn't.</summary>
public sealed class SpareScreenTests : IDisposable
{
    private readonly StationVisit _visit = new(scene: "spare_screens");

    [Fact]
    public void The_plain_result_compares_the_guns_and_gives_the_workshop_back()
    {
        // The save is changed before the restart, so the game comes up with an upgrade from level
        // 5 that waits to be claimed.
        var gun = TimedWork.Of("gun", _visit);
        (_visit.Run.Saved.Weapon.Level, _visit.Run.Saved.Weapon.ProgressType) = (5, UpgradeProgressType.Claim);
        _visit.Restart(TimeSpan.Zero);
        gun.Enter(thenSeconds: 1.2f);
        _visit.Press(gun.ClaimButton);
        _visit.Run.Run(2);

        var result = _visit.Run.Find<WeaponResultController>();
        // The gun before and after the claim: their damages must follow the title in that order.
        var guns = GameConfig.Instance.Weapon.LevelWeaponContainer.GetWeapons(5, 6);
        var labels = new List<Label>();
        result.Object.GetAllInChildren(labels);
        Assert.Equal(["LEVEL 6", "Damage", .. guns.Select(level => $"{level.Damage}")], labels.Select(label => label.Text));
        // The workshop takes no new order until the result has gone.
        Assert.Null(gun.OrderButton);

        _visit.Run.Until(() => !result.IsRunning);
        Assert.NotNull(gun.OrderButton);
    }

    [Fact]
    public void A_card_can_show_its_power_as_a_bare_figure()
    {
        var card = _visit.Run.Find<AdPowerTurretBuyView>().Get<TurretBuyButtonController>()!;
        var kind = _visit.World.Assets.Get<TurretBuildData>("site_1").TurretDatas[0];
        card.Initialize(id: 1, kind);
        Assert.Equal($"{kind.Power}", card.Object.Find("Power/Figure")!.Get<Label>()!.Text);
    }

    [Fact]
    public void One_handler_serves_a_row_of_choices_while_they_take_presses()
    {
        BaseChoiceButton get = _visit.Run.Find<GetButton>(), preview = _visit.Run.Find<PreviewButton>();
        var pressed = new List<BaseChoiceButton>();
        get.Subscribe(pressed.Add);
        preview.Subscribe(pressed.Add);

        get.DisableInteraction();
        PressBoth();
        get.EnableInteraction();
        preview.UnsubscribeAll();
        PressBoth();
        // In the first round only preview reports, as get is disabled. In the second only get
        // does, as preview has lost its handler.
        Assert.Equal([preview, get], pressed);

        void PressBoth()
        {
            _visit.Press(get.Object);
            _visit.Press(preview.Object);
        }
    }

    public void Dispose() => _visit.Dispose();
}
