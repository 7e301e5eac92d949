namespace Brimvale.UI;

/// <summary>A row of marks for the stages of a level.</summary>
public sealed class StageProgress : Component
{
    [Authored, FillsItself] private readonly List<Stage> stages = [];

    public void ResetStages()
    {
        for (var i = 0; i < stages.Count; i++)
            stages[i].Show(i == 0 ? stages[i].inProgressSprite : stages[i].inactiveSprite);
    }

    /// <param name="stage">Counted from 1. The stage after it, if there is one, is in progress.</param>
    public void EndStage(int stage)
    {
        stages[stage - 1].Show(stages[stage - 1].doneSprite);

        if (stage < stages.Count)
            stages[stage].Show(stages[stage].inProgressSprite);
    }
}
