/*
 * Checks who is sent to the store to rate the game and that the question comes once only. The
 * popup is opened directly or by breaking the bus, and the call to the host, the event and the
 * clock show the outcome.
 */
using Engine;
using Game;
using Game.Entity;
using Tests.Core;

namespace Tests.Publisher;

public sealed class RatingTests
{
    /// <summary>
    /// The line runs between 3 and 4 stars. Submitting without touching a star counts as a good
    /// rating, and Cancel hands over nothing, even with five.
    /// </summary>
    [Theory]
    [InlineData(null, "Submit", true)]
    [InlineData("3", "Submit", false)]
    [InlineData("4", "Submit", true)]
    [InlineData("5", "Cancel", false)]
    public void Only_a_good_rating_goes_to_the_store_and_the_player_is_never_asked_again(string? star, string answer, bool isHandedOver)
    {
        var files = new DataFolder();

        using (var run = PublisherRun.Started(files: files))
        {
            var calls = new List<string>();
            run.Find<LocalHost>().Called += calls.Add;
            RatePopupController.ShowRatePopup();
            run.Run(seconds: 1);

            if (star is not null)
                run.Click<CustomRatePopupUI>(star);

            run.Click<CustomRatePopupUI>(answer);
            run.Run(seconds: 0.5f);
            Assert.Equal((isHandedOver, 1, 1, null), (calls.Contains("rating"), run.Count("rateus_shown"), run.World.Time.Scale, run.Find<CustomRatePopupUI>()));
        }

        // The same folder carries the memory of the question over, also after Cancel.
        using var next = PublisherRun.Started(files: files);
        RatePopupController.ShowRatePopup();
        Assert.Null(next.Find<CustomRatePopupUI>());
    }

    [Fact]
    public void The_bus_before_the_far_grove_asks_when_it_breaks()
    {
        using var run = GameRun.InFirstLevel(interruptions: true);
        var bus = run.Find<RatePopupLootableActivator>().Get<LootableController>()!;

        // Damage equal to the remaining health breaks the bus in one blow.
        bus.DamageReceive(bus.CurrentHealth);
        run.Run(seconds: 1);

        Assert.NotNull(run.World.Objects.Find<CustomRatePopupUI>());
    }
}
