using Brimvale.UI;
using Game.Components;

namespace Dev;

/// <summary>Plays the owner of the screen templates and widgets below its object: opens them, and moves them on every two seconds.</summary>
public sealed class KitRehearsal : Component
{
    [Authored, FillsItself] private readonly List<BaseRewardLoseUI> _screens = [];
    [Authored, FillsItself] private readonly List<BaseSettingsUI> _settings = [];
    [Authored, FillsItself] private readonly List<TutorialItem> _hints = [];
    [Authored, FillsItself] private readonly List<LevelInProgressBarUI> _levels = [];
    [Authored, FillsItself] private readonly UILevelScoreBonus _bonus = null!;
    [Authored, FillsItself] private readonly StarsUI _stars = null!;
    [Authored, FillsItself] private readonly ProgressBar _bar = null!;
    [Authored, FillsItself] private readonly StageProgress _stages = null!;
    [Authored, FillsItself] private readonly TimerProgressBar _timerBar = null!;

    protected override void OnStart() => Run(Rehearse());

    private IEnumerator<Wait> Rehearse()
    {
        // The screens and the hints' controller hide everything in their own start.
        yield return Wait.Seconds(0.1f);
        _settings.ForEach(settings => settings.Init());
        _hints.ForEach(hint => hint.Play());
        _screens.ForEach(Open);
        _bonus.SetScore(12);
        _bonus.SetBonus(1.5f);
        _bonus.AnimateScore(0);

        var timer = new Game.Entity.Timer(World, TimeSpan.FromSeconds(90));
        timer.PlayTimer();
        _timerBar.TimerInitialize(timer);

        for (var step = 0; ; step = (step + 1) % _levels.Count)
        {
            Show(step);
            yield return Wait.Seconds(2);
        }
    }

    /// <summary>The advert is taken as watched at once, and a screen that is closed opens again.</summary>
    private void Open(BaseRewardLoseUI screen)
    {
        screen.Object.Find("Window/Reward")!.Get<Button>()!.Clicked += screen.OnRewardedAdShown;
        screen.OnHide += () => World.Tweens.Call(1, screen.Show).On(this);
        screen.Show();
    }

    private void Show(int step)
    {
        _stars.SetCount(step + 1);
        _bar.SetProgress((step + 1f) / _levels.Count);
        _levels.ForEach(level => level.SetInactive());
        _levels[..step].ForEach(level => level.SetCompleted());
        _levels[step].SetActive();

        if (step == 0)
            _stages.ResetStages();
        else
            _stages.EndStage(step);
    }
}
