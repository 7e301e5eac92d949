/*
 * Gives experience to a character in the running first level and checks the level, the bar, the
 * perk cards and the pause on the real screens. Reaching a target opens the card panel and sets
 * the time scale to 0, and a click on a card lets the level rise and the game go on. Take plays
 * that choice from waiting to closing, so it must follow a gain that makes an offer. xUnit builds
 * a new instance for each test case, so no run is shared, and Dispose checks that the run logged
 * no errors.
 */
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Progression;

/// <summary>From the experience on the bar to the next level, on the real screens.</summary>
public sealed class LevelUpTests : IDisposable
{
    /// <summary>
    /// Not readonly, because the test about quitting replaces it. The properties below look things
    /// up anew at each use and so follow the new run.
    /// </summary>
    private GameRun _run = GameRun.InFirstLevel(levelUps: true);

    private ICharacterLevelSystem Levels => _run.Get<ICharacterLevelSystem>();

    private CharacterLevelSystemSettings Settings => _run.World.Assets.Get<CharacterLevelSystemSettings>("levels");

    private PerkCardsPanel Panel => _run.Find<PerkCardsPanel>();

    private bool IsOffering => Panel.IsRunning;

    private bool IsStopped => _run.World.Time.Scale == 0;

    [Fact]
    public void The_game_holds_still_for_one_choice_and_goes_on_with_the_surplus()
    {
        _run.Offer(level: 2, experience: 30, "tool_damage", "gun_damage");
        _run.Offer(level: 3, experience: 48, "extra_wood");
        ShowBar();
        var risen = GameRun.Hear<CharacterEvents.OnLevelUp>();
        Levels.AddExperience(15);
        _run.Run(0.2f);
        // 15 of 30 is half. The preview shows the gain at once, while the fill itself has not
        // moved yet.
        Assert.Equal((0.5f, 0), (Part<Image>("Preview").Fill, Part<Image>("Fill").Fill));

        Levels.AddExperience(15);
        Levels.AddExperience(12);
        // The gains sum to 42 against a target of 30, which leaves a surplus of 12. Run goes on
        // although the game's time scale is 0 by then.
        _run.Run(1.5f);
        Assert.Equal((true, true, 1), (IsOffering, IsStopped, Part<Image>("Fill").Fill));

        _run.Click(Card(1));
        // A second click, on the other card, must change nothing. The chosen perk works at once,
        // but the level stays 1 and the game stands still until the panel has closed.
        _run.Click(Card(0));
        Assert.Equal(["gun_damage"], Levels.AllSelectedPerks().Select(perk => perk.Name));
        Assert.Equal((true, 1, true), (Levels.PerkBonusProvider.ModifyGunDamageByPerks(10) > 10, Levels.CurrentLevel, IsStopped));

        _run.Run(3);
        Assert.Equal((false, false, 2, 12), (IsOffering, IsStopped, Levels.CurrentLevel, Levels.CurrentExperience));
        Assert.Equal(("LEVEL 2", "12 / 48", 0.25f), (Part<Label>("Caption").Text, Part<Label>("Figures").Text, Part<Image>("Fill").Fill));
        Assert.Single(risen);
    }

    [Fact]
    public void A_surplus_that_meets_the_next_target_waits_for_the_next_gain_and_a_forced_level_leaves_no_debt()
    {
        var (second, third) = (Levels.TargetExperience, Levels.GetVirtualLevel(3)!.LevelExperienceTarget);
        Levels.AddExperience(second + third);
        Take(0);
        // The surplus equals the next target, yet no second offer follows by itself. The gain of 1
        // below sets it off and leaves 1 over at level 3. The forced rise to level 4 then ends at
        // 0 and not below.
        Assert.Equal((false, 2, third), (IsOffering, Levels.CurrentLevel, Levels.CurrentExperience));

        Levels.AddExperience(1);
        Take(0);
        Levels.LevelUp();
        Take(1);
        Assert.Equal((4, 0), (Levels.CurrentLevel, Levels.CurrentExperience));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Quitting_in_the_middle_of_a_level_up_gives_one_perk_for_the_level(bool hasChosen)
    {
        _run.Grant("turret_damage");
        var offered = Levels.GetVirtualLevel(2)!.Perks[0].Name;
        Levels.AddExperience(Levels.TargetExperience + 2);
        _run.Run(1.2f);

        if (hasChosen)
            _run.Click(Card(0));

        _run.Dispose();
        // The new run reads the same files. An unfinished choice must be offered again and a
        // finished one must not, and in both cases the surplus of 2 plus the gain of 1 makes 3.
        _run = GameRun.InFirstLevel(_run.Files, levelUps: true);
        Assert.Equal((!hasChosen, !hasChosen), (IsOffering, IsStopped));

        if (!hasChosen)
            Take(0);

        Levels.AddExperience(1);
        Assert.Equal((2, 3, false), (Levels.CurrentLevel, Levels.CurrentExperience, IsOffering));
        Assert.Equal(["turret_damage", offered], Levels.AllSelectedPerks().Select(perk => perk.Name));
        Assert.True(Levels.PerkBonusProvider.ModifyTurretDamageByPerks(10) > 10);
    }

    [Fact]
    public void Nothing_stops_the_game_without_a_screen_or_a_next_level_and_a_scene_leaves_its_offer_to_the_next()
    {
        _run.Find<LevelUpCanvas>().Enabled = false;
        Levels.AddExperience(Levels.TargetExperience);
        Assert.False(IsStopped);

        _run.Find<LevelUpCanvas>().Enabled = true;
        Levels.AddExperience(1);
        _run.World.Scenes.Load("FirstLevel");
        _run.Step();
        Assert.False(IsStopped);
        _run.Until(() => IsOffering);
        Take(0);

        // Without the repeating levels the preset ones have an end. One more rise from the level
        // before it reaches the maximum, after which neither experience nor a forced rise changes
        // anything.
        Settings.CharacterLoopLevels.Clear();
        _run.RiseTo(Settings.MaxPresetedLevel - 1);
        ShowBar();
        Levels.AddExperience(Levels.TargetExperience + 10);
        Take(0);
        var experience = Levels.CurrentExperience;
        Levels.AddExperience(5000);
        Levels.LevelUp();

        Assert.Equal((false, true, experience), (IsStopped, Levels.IsMaxLevel, Levels.CurrentExperience));
        Assert.Equal(("MAX", 1), (Part<Label>("Caption").Text, Part<Image>("Fill").Fill));
    }

    [Fact]
    public void An_offer_waits_for_the_end_of_a_film()
    {
        var isOver = false;
        Cinema.Enter(() => { });
        Levels.AddExperience(Levels.TargetExperience);
        _run.Run(3);
        Assert.False(IsOffering);

        Cinema.Leave(() => isOver = true);
        _run.Until(() => isOver);
        Take(0);
        Assert.Equal(2, Levels.CurrentLevel);
    }

    [Fact]
    public void The_message_of_a_beaten_wave_waits_until_a_card_is_taken()
    {
        var message = _run.Find<WaveCompletedMessage>();
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(5));
        Levels.AddExperience(Levels.TargetExperience);
        // Eight seconds are enough for the message to vanish, as the check further down shows.
        // That it is still there after the choice means its time did not run behind the cards.
        _run.Run(8);

        Take(0);
        Assert.True(message.Object.IsActive);
        _run.Run(8);
        Assert.False(message.Object.IsActive);

        Levels.LevelUp();
        Take(0);
        Assert.False(message.Object.IsActive);
    }

    [Fact]
    public void The_pop_up_adds_up_until_it_has_faded()
    {
        var sum = _run.Find<ExperienceCountVisualizer>().Transform.Children[^1].Object.GetInChildren<Label>(includeInactive: true)!;

        // Each wait counts from the latest gain: after 0.5 and 2.1 seconds the label is still
        // there, so 3 grows to 7 and then 8. After 2.3 seconds it has faded, and the next gain
        // starts again at 2.
        foreach (var (gain, shown, wait) in new[] { (3, "+3 XP", 0.5f), (4, "+7 XP", 2.1f), (1, "+8 XP", 2.3f), (2, "+2 XP", 2.3f) })
        {
            Levels.AddExperience(gain);
            Assert.Equal((true, shown), (sum.IsRunning, sum.Text));
            _run.Run(wait);
        }

        Assert.False(sum.IsRunning);
    }

    [Fact]
    public void The_button_comes_with_the_first_power_and_takes_no_presses_while_it_is_hidden()
    {
        var button = _run.Find<LevelUpButton>();
        _run.Run(1);
        Assert.False(button.IsRunning);

        ShowBar();
        var presses = GameRun.Hear<UIEvents.LevelsRoadmap.OnEnterPress>();
        GameRun.Raise(new UIEvents.OnFadeDisappear(null));
        _run.Run(1);
        _run.Click(button);
        Assert.Empty(presses);

        GameRun.Raise(new UIEvents.OnFadeRestore());
        _run.Click(button);
        Assert.Equal((true, false, true), (_run.Find<LevelsRoadmapController>().IsRunning, button.IsRunning, _run.Find<CharacterLevelProgressBar>().IsRunning));
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    /// <summary>
    /// Bar and button stay hidden while the character has no power, so tests that read or click
    /// them call this first.
    /// </summary>
    private void ShowBar()
    {
        CharacterSaveHandler.AddCharacterPower(10, 0);
        _run.Run(1);
    }

    /// <summary>
    /// The cards need a moment before they take a click, hence the 1.2 seconds. The index follows
    /// the order in which the perks are offered.
    /// </summary>
    private void Take(int card)
    {
        _run.Run(1.2f);
        _run.Click(Card(card));
        _run.Until(() => !IsOffering);
    }

    private PerkCard Card(int index) => Below<PerkCard>(Panel)[index];

    private T Part<T>(string name) where T : Component => Below<T>(_run.Find<CharacterLevelProgressBar>()).Single(part => part.Object.Name == name);

    private static List<T> Below<T>(Component parent) where T : class
    {
        var found = new List<T>();
        parent.Object.GetAllInChildren(found);
        return found;
    }
}
