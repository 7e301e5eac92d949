/*
 * Checks three separate pieces of game data logic: durations, the two counters of a payment and
 * the turn-taking of hit sounds.
 */
using Engine;
using Game;
using Game.Data;
using Tests.Content;

namespace Tests.Data;

public sealed class PriceTests
{
    [Fact]
    public void Times_split_and_add_up()
    {
        // 93,784 is 86,400 + 2 * 3,600 + 3 * 60 + 4.
        var time = new TimeDuration(93_784);
        Assert.Equal((1, 2, 3, 4), (time.Day, time.Hours, time.Minutes, time.Seconds));
        Assert.Equal(TimeSpan.FromSeconds(93_784), time.ToTimeSpan());

        using var content = new ContentFolder()
            .With("data/step.json", """{ "TurretUpgradeData": { "turretUpgradeCondition": { "time": { "minutes": 2, "seconds": 30 } } } }""");
        using var world = new TestWorld(DevWorld.Options with { ContentFolder = content.Path, ExtraContentFolder = null });
        Assert.Equal(TimeSpan.FromSeconds(150), world.World.Assets.Get<TurretUpgradeData>("step").Duration);
    }

    [Fact]
    public void A_payment_counts_what_left_the_wallet_and_what_arrived()
    {
        // Of 10, 3 have arrived and 7 have left the wallet, so 7 are still to arrive and 3 still
        // to be paid. Adding 3 and 7 brings both counters to 10.
        var payment = new ResourcePayProgression(new ResourceData(), targetProgress: 10, currentProgress: 3, awaitProgress: 7);
        Assert.Equal((7, 3, false), (payment.ProgressionLeft, payment.AwaitPriceLeft, payment.IsCompleted));

        payment.AddAwaitProgression(3);
        payment.AddProgression(7);
        Assert.Equal((0, 0, true), (payment.ProgressionLeft, payment.AwaitPriceLeft, payment.IsCompleted));
    }

    [Fact]
    public void Sounds_take_turns_and_go_on_with_the_second_after_the_last()
    {
        AudioClip[] clips = [new([]), new([]), new([])];
        var pack = new SoundPackData { HitSounds = [.. clips] };
        var (next, heard) = (0, new List<int>());

        for (var hit = 0; hit < 7; hit++)
        {
            var isWithin = pack.TryGetNextSound(next, out var clip);
            // Past the end the method returns false but still hands out the first clip. That clip
            // has now been played, so the next index is 1; going back to 0 would play it twice in
            // a row.
            next = isWithin ? next + 1 : 1;
            heard.Add(Array.IndexOf(clips, clip));
        }

        Assert.Equal([0, 1, 2, 0, 1, 2, 0], heard);
        Assert.False(new SoundPackData().TryGetNextSound(0, out _));
    }
}
