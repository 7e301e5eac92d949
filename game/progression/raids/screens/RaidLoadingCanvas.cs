using Game.Events;
using Game.Shelter;

namespace Game.UI;

/// <summary>The button that starts a raid, with a picture of what the shelter needs from it.</summary>
public sealed class RaidLoadingCanvas : RaidPointCanvas
{
    [Authored] private readonly Image _specialResourcesIcon = null!;
    [Authored] private readonly ShelterLevelContainer _levelContainer = null!;

    protected override Listeners Listen(Listeners listeners) => listeners
        .On<RaidEvents.RaidLoader.OnShowUI>(e => Show(e.uiAnchor, e.onLoadClick))
        .On<RaidEvents.RaidLoader.OnHideUI>(_ => Hide());

    protected override void Show(Transform anchor, Action onClicked)
    {
        base.Show(anchor, onClicked);
        var index = ShelterSaveHandler.GetCurrentLevelIndex();
        var level = _levelContainer.GetLevelUpgrade(index + 1) ?? _levelContainer.GetLevelUpgrade(index);

        if (level?.OpenResources.Select(need => need.Data).FirstOrDefault(_levelContainer.IsShelterResource) is { } special)
            _specialResourcesIcon.Sprite = special.Icon;
    }
}
