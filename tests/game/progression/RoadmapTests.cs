/*
 * Opens the roadmap of levels from its button, works it by simulated clicks and swipes, and checks
 * the levels and card modes shown, the gems left and the bonuses that count. The constructor
 * offers two perks, Open raises the player to a level and brings up the list, and Card, IsShown
 * and Press find their target through All, which sees just the running parts of the roadmap. A
 * level must therefore be on the visible list before its card can be used. Dispose fails a test
 * whose run has gathered errors.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Components;
using Game.Core;
using Game.UI;
using Tests.Core;
using static Game.UI.PerkCard.CardMode;

namespace Tests.Progression;

/// <summary>The roadmap, by the finger alone.</summary>
public sealed class RoadmapTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel(levelUps: true);

    public RoadmapTests()
    {
        // The first perk becomes side 0 of level 2 and the second side 1. A bonus of 20 turns the
        // 10 used in the checks below into 12.
        _run.Offer(level: 2, experience: 30, "tool_damage", "gun_damage");
        _run.SetBonus("tool_damage", 20);
        _run.SetBonus("gun_damage", 20);
    }

    private ICharacterLevelSystem Levels => _run.Get<ICharacterLevelSystem>();

    private IEnumerable<int> ShownLevels => All<PerksSection>().Select(section => section.Level.Level).Order();

    [Fact]
    public void The_list_follows_the_finger_from_the_first_level_into_the_endless_ones_and_finds_back()
    {
        Open(level: 10);
        Assert.Equal(Enumerable.Range(6, 9), ShownLevels);
        Assert.Equal((Selected, Blocked, Closed), (Card(10, 0).Mode, Card(10, 1).Mode, Card(11, 0).Mode));

        // It begins on a card that a click would switch to.
        Swipe(UserInterface.PlaceOf((UiRect)Card(10, 1).Transform, new(0.5f))!.Value, 300, times: 6);
        Assert.Empty(All<SwitchSkillsWindow>());
        Assert.Equal(2, ShownLevels.First());
        Assert.InRange(Card(2, 0).Transform.Position.Y, 100, 300);
        Assert.Equal((true, false), (IsShown("Up"), IsShown("Down")));

        Swipe(new Vector2(100, 560), -500, times: 6);
        Assert.InRange(ShownLevels.First(), 17, 100);
        // However far the list is swiped, it still holds nine neighbouring levels, as it did with
        // 6 to 14 around level 10.
        Assert.Equal(Enumerable.Range(ShownLevels.First(), 9), ShownLevels);

        Press("Down");
        Assert.Equal(Enumerable.Range(6, 9), ShownLevels);
        Assert.Equal((false, false), (IsShown("Up"), IsShown("Down")));

        Press("Back");
        Assert.Empty(ShownLevels);
        Assert.Equal(1, _run.World.Time.Scale);
    }

    [Fact]
    public void A_level_that_rises_as_the_list_opens_shows_on_it_and_on_the_button_behind_it()
    {
        Open(level: 2);
        Levels.LevelUp();
        _run.Run(1.2f);
        // The choice is made in the panel of cards, and the section of level 3 in the list must
        // follow it.
        _run.Click(_run.Find<PerkCardsPanel>().Object.GetInChildren<PerkCard>()!);
        _run.Run(2);
        Assert.Equal((Selected, Blocked), (Card(3, 0).Mode, Card(3, 1).Mode));

        Press("Back");
        Assert.Equal("3", _run.Find<LevelUpButton>().Object.GetInChildren<Label>()!.Text);
    }

    [Theory]
    [InlineData(AdvertAnswer.Granted, true)]
    [InlineData(AdvertAnswer.Refused, false)]
    [InlineData(AdvertAnswer.Unavailable, false)]
    public void Before_there_are_gems_a_switch_takes_an_advert(AdvertAnswer answer, bool isSwitched)
    {
        LocalAdNetwork.Answer = answer;
        Open(level: 3, hasGems: false);
        _run.Click(Card(2, 1));
        _run.Run(0.5f);
        Assert.Equal((false, false), (IsShown("Gems"), IsShown("Reset")));

        Press("Advert");
        _run.Run(4);

        Assert.Equal((isSwitched ? Selected : Blocked, !isSwitched), (Card(2, 1).Mode, IsShown("Advert")));
        // A granted switch moves the 20 percent from the tool to the gun, so 10 becomes 12 for the
        // one and stays 10 for the other.
        Assert.Equal(isSwitched ? (12, 10) : (10, 12), (Levels.PerkBonusProvider.ModifyGunDamageByPerks(10), Levels.PerkBonusProvider.ModifyToolDamageByPerks(10)));
        Assert.Equal(0, _run.World.Time.Scale);
    }

    /// <summary>
    /// A switch costs 30. With exactly 30 the gun perk, 21, is taken and nothing is left; with 29
    /// the tool perk, 20, stays, the gems are kept and the shop opens. Gems left over thus mean
    /// that no switch took place.
    /// </summary>
    [Theory]
    [InlineData(30, 21, 0)]
    [InlineData(29, 20, 29)]
    public void A_switch_takes_its_gems_or_leads_to_the_shop(int gems, int perk, int gemsLeft)
    {
        CharacterSaveHandler.AddGems(gems, 0);
        Open(level: 2);
        Assert.False(IsShown("Reset"));

        _run.Click(Card(2, 1));
        Press("Gems");

        Assert.Equal((perk, gemsLeft), (Levels.PerkBy(2)!.PerkID, CharacterSaveHandler.GemsCount));
        Assert.Equal(gemsLeft > 0, _run.Find<ShopUIController>().IsRunning);
    }

    [Fact]
    public void A_reset_costs_half_and_lets_every_level_be_chosen_once_for_free()
    {
        CharacterSaveHandler.AddGems(140, 0);
        Open(level: 10);
        Press("Reset");
        Press("Close");
        Press("Reset");
        Press("Gems");
        // Levels 2 to 10 hold nine choices; at 30 gems each that is 270, and half of it, 135,
        // leaves 5 of the 140. Closing the window the first time took nothing.
        Assert.Equal((5, Reseted, Reseted, false), (CharacterSaveHandler.GemsCount, Card(10, 0).Mode, Card(10, 1).Mode, IsShown("Reset")));
        // The old bonus counts on until another perk is chosen for the level.
        Assert.Equal(12, Levels.PerkBonusProvider.ModifyToolDamageByPerks(10));

        Press("Back");
        _run.Click(_run.Find<LevelUpButton>());
        _run.Click(Card(2, 1));

        Assert.Equal((5, Blocked, Selected, 3), (CharacterSaveHandler.GemsCount, Card(2, 0).Mode, Card(2, 1).Mode, Levels.FirstResetedLevel()));
        Assert.Equal(10, Levels.PerkBonusProvider.ModifyToolDamageByPerks(10));
    }

    [Fact]
    public void After_a_reset_the_arrow_points_down_to_the_first_level_that_waits_for_a_choice()
    {
        CharacterSaveHandler.AddGems(140, 0);
        Open(level: 10);
        Press("Reset");
        Press("Gems");
        Swipe(new Vector2(100, 300), 100, times: 2);
        // After a reset the arrow leads to level 2 instead of the player's own level 10, so it
        // points down while the list still shows higher levels.
        Assert.Equal((false, true), (IsShown("Up"), IsShown("Down")));

        Press("Down");
        Assert.Equal(2, ShownLevels.First());
    }

    [Fact]
    public void A_saved_perk_that_is_no_longer_offered_counts_for_nothing_and_may_be_chosen_again()
    {
        _run.RiseTo(2);
        // Level 2 offers 20 and 21, so a saved 29 matches neither card, and the click below takes
        // effect without gems.
        Levels.PerkBy(2)!.SetPerkID(29);
        Open(level: 2);

        Assert.Empty(Levels.AllSelectedPerks());
        _run.Click(Card(2, 1));
        Assert.Equal(21, Levels.PerkBy(2)!.PerkID);
    }

    [Fact]
    public void A_perk_that_has_moved_to_another_level_shows_where_it_was_chosen_until_it_is_given_back()
    {
        CharacterSaveHandler.AddGems(30, 0);
        _run.RiseTo(2);
        // Puts a perk of level 5 under level 2. The second card then stands as chosen, and going
        // over to the first costs the usual 30 gems.
        Levels.PerkBy(2)!.SetPerkID(Levels.GetVirtualLevel(5)!.Perks[0].ID);
        Open(level: 2);
        Assert.Equal((Blocked, Selected), (Card(2, 0).Mode, Card(2, 1).Mode));

        _run.Click(Card(2, 0));
        Press("Gems");
        Assert.Equal((Selected, Blocked), (Card(2, 0).Mode, Card(2, 1).Mode));
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private void Open(int level, bool hasGems = true)
    {
        // Decides whether gems are offered beside the advert: 0 lies below the levels used here,
        // 99 above them.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { GemsShowAfterLevel = hasGems ? 0 : 99 };
        _run.RiseTo(level);
        CharacterSaveHandler.AddCharacterPower(10, 0);
        _run.Run(1);
        _run.Click(_run.Find<LevelUpButton>());
    }

    private void Swipe(Vector2 from, float up, int times)
    {
        for (var i = 0; i < times; i++)
        {
            _run.Finger.Press(from);

            // The finger covers the way in 20 equal parts with a step of the game after each
            // position, 15 units a frame for 300, so that the list sees a drag and not a jump.
            for (var frame = 0; frame <= 20; frame++, _run.Step())
                _run.Finger.MoveTo(from + new Vector2(0, up * frame / 20));

            _run.Finger.Release();
            _run.Run(1);
        }
    }

    private PerkCard Card(int level, int side) => All<PerksSection>().Single(section => section.Level.Level == level).AllCards[side];

    private bool IsShown(string button) => All<GeneralButton>().Exists(shown => shown.Object.Name == button);

    private void Press(string button)
    {
        _run.Run(0.3f);
        _run.Click(All<GeneralButton>().Single(shown => shown.Object.Name == button));
    }

    private List<T> All<T>() where T : Component
    {
        var found = new List<T>();
        _run.Find<LevelsRoadmapController>().Object.GetAllInChildren(found);
        // Parts that are not running are dropped, so hidden buttons and unused sections count as
        // absent.
        return found.FindAll(part => part.IsRunning);
    }
}
