/*
 * Checks, over an in-test DataFolder, that LogFile keeps the log of the present run and of the one
 * before, and that its size stays bounded.
 */
using Engine;

namespace Tests.Storage;

public sealed class LogFileTests
{
    private readonly DataFolder _data = new();

    [Fact]
    public void The_logs_of_the_last_two_runs_are_kept()
    {
        foreach (var run in new[] { "first", "second", "third" })
        {
            var log = new LogFile(_data);
            log.Add($"{run} begins");
            log.Add($"{run} ends");
        }

        Assert.Equal("third begins\nthird ends\n", _data.ReadText("Log.txt"));
        Assert.Equal("second begins\nsecond ends\n", _data.ReadText("Log-before.txt"));
    }

    [Fact]
    public void A_mistake_in_every_frame_does_not_fill_the_disk()
    {
        var log = new LogFile(_data);

        // Each line has 90 characters, so 20,000 of them would come to about 1.8 million bytes,
        // well above the upper bound asserted below.
        for (var frame = 0; frame < 20_000; frame++)
            log.Add("Error: Wolf: NullReferenceException: Object reference not set to an instance of an object.");

        Assert.InRange(_data.ReadBytes("Log.txt")!.Length, 100_000, 1_100_000);
    }
}
