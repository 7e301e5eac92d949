/*
 * Opens the switch window for the level and perk that the model's event names, and keeps both
 * until the change is paid. Gems go through the base class, which takes the price and then calls
 * Apply, while an advert calls Apply from its reward callback. OnSwitchPerk has to come before
 * either, since the two fields are null until then.
 */
namespace Game.UI;

/// <summary>Exchanges the perk of one level for the other, for gems or an advert.</summary>
public sealed class SwitchSkillsLevelsRoadmapView(LevelsRoadmapModel model, ICharacterLevelSystem characterLevelSystem, LevelsRoadmapInspector inspector)
    : SkillsLevelsRoadmapView(model, inspector.SwitchSkillsWindow, inspector.WindowsFade)
{
    private VirtualCharacterLevel _level = null!;
    private Perk _perk = null!;

    protected override int GemsCost => Vantrel.remoteConfig.GemsPerLevelSwitch;

    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnSwitchPerk += OnSwitchPerk;
        inspector.SwitchSkillsWindow.OnAdsPressed += OnAdsPressed;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnSwitchPerk -= OnSwitchPerk;
        inspector.SwitchSkillsWindow.OnAdsPressed -= OnAdsPressed;
    }

    protected override void Apply()
    {
        characterLevelSystem.SwitchSkills(_level, _perk);
        Close();
        // The views are initialized anew first, so that the effect is raised on a roadmap that
        // already shows the new perk.
        Model.CallReInitializeEvent();
        Model.CallSwitchedPerkEffectEvent(_level, _perk);
    }

    private void OnSwitchPerk(VirtualCharacterLevel level, Perk perk)
    {
        (_level, _perk) = (level, perk);
        Open();
        inspector.SwitchSkillsWindow.Initialize(level.Level, GemsCost);
    }

    private void OnAdsPressed() => HobrineHandler.ShowReward(VantrelConfig.REW_SWITCH_SKILL, isEarned =>
    {
        // An advert that wasn't earned leaves the perk as it was and the window open.
        if (isEarned)
            Apply();
    });
}
