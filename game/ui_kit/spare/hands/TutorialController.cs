/*
 * Plays the hint whose place in the list matches the level, and stops it on a touch, which is
 * listened for only while the component is enabled.
 */
using Game.InputSystem;

namespace Brimvale.UI;

/// <summary>Shows one hint for each level, until the first touch.</summary>
public sealed class TutorialController : Component
{
    [Authored, FillsItself] private readonly List<TutorialItem> _tutorialItems = [];
    [Authored] private readonly InputSystem _inputSystem = null!;

    private int _currentTutorialNumber;

    /// <param name="levelNumber">Counted from 1. A level without a hint shows none.</param>
    public void ShowTutorial(int levelNumber)
    {
        if (levelNumber < 1 || levelNumber > _tutorialItems.Count)
            return;

        // Level 1 plays index 0; with three hints, level 4 has already returned above.
        _currentTutorialNumber = levelNumber - 1;
        _tutorialItems[_currentTutorialNumber].Play();
    }

    public void HideTutorial()
    {
        if (_tutorialItems.Count > 0)
            _tutorialItems[_currentTutorialNumber].Stop();
    }

    protected override void OnEnable() => _inputSystem.OnTouch += HideTutorial;

    /// <summary>
    /// Stops all hints, so one played before this runs is hidden again.
    /// </summary>
    protected override void OnStart() => _tutorialItems.ForEach(static item => item.Stop());

    protected override void OnDisable() => _inputSystem.OnTouch -= HideTutorial;
}
