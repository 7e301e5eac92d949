/*
 * Checks that random draws are repeatable and evenly spread, by counting many of them against the
 * expected share. The source has a fixed seed and is new for each test, so the counts come out the
 * same in each run and the limits cannot fail by chance.
 */
using Engine;

namespace Tests.Numbers;

public sealed class RandomTests
{
    private readonly RandomSource _random = new(7);

    [Fact]
    public void The_same_seed_gives_the_same_draws() =>
        Assert.Equal(Draws(new RandomSource(3)), Draws(new RandomSource(3)));

    [Fact]
    public void Whole_numbers_include_both_ends_and_come_equally_often()
    {
        var counts = Enumerable.Range(0, 60000).GroupBy(_ => _random.Whole(-2, 3)).ToDictionary(group => group.Key, group => group.Count());

        Assert.Equal([-2, -1, 0, 1, 2, 3], counts.Keys.Order());
        // 60000 draws over six values make 10000 each, with 5 percent allowed either way.
        Assert.All(counts.Values, count => Assert.InRange(count, 9500, 10500));
        // An upper end that is included tempts one to add 1, which would overflow here.
        Assert.Equal(int.MaxValue, _random.Whole(int.MaxValue, int.MaxValue));
    }

    [Fact]
    public void Points_fill_the_circle_and_the_ball_evenly()
    {
        var circle = Enumerable.Range(0, 20000).Select(_ => _random.InCircle().Length()).ToList();
        var ball = Enumerable.Range(0, 20000).Select(_ => _random.InSphere().Length()).ToList();

        Assert.True(circle.Max() <= 1.0001f && ball.Max() <= 1.0001f);
        // Half the radius holds a quarter of the circle's area and, below, an eighth of the ball's
        // volume. Evenly drawn lengths would give one half in both.
        Assert.InRange(circle.Count(length => length < 0.5f) / 20000f, 0.23f, 0.27f);
        Assert.InRange(ball.Count(length => length < 0.5f) / 20000f, 0.11f, 0.14f);
    }

    [Fact]
    public void Shuffling_makes_all_orders_equally_likely()
    {
        var orders = new Dictionary<string, int>();

        for (var i = 0; i < 24000; i++)
        {
            // Starts from the same order each time, so that one shuffle cannot hide the bias of
            // another.
            int[] list = [1, 2, 3, 4];
            _random.Shuffle(list);
            var order = string.Concat(list);
            orders[order] = orders.GetValueOrDefault(order) + 1;
        }

        Assert.Equal(24, orders.Count);
        // Four items have 24 orders, so each is expected 1000 times.
        Assert.All(orders.Values, count => Assert.InRange(count, 850, 1150));
    }

    private static List<float> Draws(RandomSource random) => [.. Enumerable.Range(0, 10).Select(_ => random.Range(0f, 1))];
}
