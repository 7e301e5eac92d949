namespace Game.UI;

/// <summary>Takes back all perks at half the price of switching each, so that they can be chosen again for free.</summary>
public sealed class ResetSkillsLevelsRoadmapView(LevelsRoadmapModel model, ICharacterLevelSystem characterLevelSystem, LevelsRoadmapInspector inspector)
    : SkillsLevelsRoadmapView(model, inspector.ResetSkillsWindow, inspector.WindowsFade)
{
    protected override int GemsCost => characterLevelSystem.AllNoneResetedPerksCount() * Vantrel.remoteConfig.GemsPerLevelSwitch / 2;

    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnResetPress += OnResetPress;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnResetPress -= OnResetPress;
    }

    protected override void Apply()
    {
        characterLevelSystem.ResetSkills();
        Close();
        Model.CallReInitializeEvent();
        inspector.ResetAudio.Play();
    }

    private void OnResetPress()
    {
        Open();
        inspector.ResetSkillsWindow.Initialize(GemsCost);
    }
}
