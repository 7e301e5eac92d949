/*
 * Feeds the raid pad's show and hide events to the base canvas, and picks the button's picture
 * anew at each show.
 */
using Game.Events;
using Game.Shelter;

namespace Game.UI;

/// <summary>The button that starts a raid. Its picture changes to what only raids bring, while the shelter lacks it.</summary>
public sealed class RaidLoadingCanvas : RaidPointCanvas
{
    [Authored] private readonly Image _specialResourcesIcon = null!;
    [Authored] private readonly ShelterLevelContainer _levelContainer = null!;

    private Sprite? _usualIcon;

    protected override Listeners Listen(Listeners listeners) => listeners
        .On<RaidEvents.RaidLoader.OnShowUI>(e => Show(e.uiAnchor, e.onLoadClick))
        .On<RaidEvents.RaidLoader.OnHideUI>(_ => Hide());

    protected override void Show(Transform anchor, Action onClicked)
    {
        base.Show(anchor, onClicked);
        // Kept from the first show, before the picture is replaced; a later read could take a
        // special icon for the usual one.
        _usualIcon ??= _specialResourcesIcon.Sprite;

        var needs = _levelContainer.GetLevelUpgrade(ShelterSaveHandler.GetCurrentLevelIndex() + 1)?.OpenResources ?? [];
        // What the player already holds enough of doesn't count as lacking. Past the last level
        // the list is empty, which leads to the usual icon.
        var lacking = ShelterSaveHandler.GetLeftResources(needs).Where(left => !ResourcesSaveHandler.IsResourceEnough(left));
        _specialResourcesIcon.Sprite = lacking.Select(left => left.Data).FirstOrDefault(_levelContainer.IsShelterResource)?.Icon ?? _usualIcon;
    }
}
