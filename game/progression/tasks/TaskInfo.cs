namespace Game.Entity;

/// <summary>What a task tells the player.</summary>
/// <param name="Description">Shown if there is no localised text.</param>
public readonly record struct TaskInfo(Sprite Icon, string Description = "", LocalizationTextSetter? LocalizationDescription = null)
{
    public LocalizationTextSetter GetTextSetter() =>
        LocalizationDescription is { LocalizationObject: not null } localised ? localised : new EmptyLocalizationTextSetter(Description);
}
