using Game.UI;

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

/// <summary>One mark with its three looks.</summary>
[Authored]
public sealed class Stage : Component
{
    [FillsItself]
    public Image image { get; init; } = null!;

    public ImageLook inactiveSprite { get; init; } = null!;

    public ImageLook inProgressSprite { get; init; } = null!;

    public ImageLook doneSprite { get; init; } = null!;

    public void Show(ImageLook look) => look.ApplyTo(image);
}
