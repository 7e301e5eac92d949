using System.Text.Json;

namespace Game;

/// <summary>The clock of the publisher's service.</summary>
public static class VantrelServerManager
{
    /// <summary>The answer when the service can't be asked.</summary>
    public const int Offline = -1;

    private const float TimeOutSeconds = 3;

    /// <summary>Unix seconds, or <see cref="Offline"/>. The answer comes in a later frame: await it, and never block on it.</summary>
    public static Task<int> GetServerTime()
    {
        if (VantrelConfig.Service == "")
            return Task.FromResult(Offline);

        var time = new TaskCompletionSource<int>();
        GameStatics.World.Web.Get($"{VantrelConfig.Service}/info", answer => time.SetResult(Read(answer)), VantrelConfig.Authorization, TimeOutSeconds);
        return time.Task;
    }

    private static int Read(Download answer)
    {
        if (!answer.IsSuccess || answer.Status != 200)
            return Offline;

        try
        {
            return Json.Members.Read<VantrelServerTime>(answer.Body) is { ts_int: >= 0 } time ? time.ts_int : Offline;
        }
        catch (JsonException exception)
        {
            GameStatics.World.Log.Error($"Error parsing server response: {exception.Message}");
            return Offline;
        }
    }
}

public sealed record VantrelServerTime
{
    public int ts_int { get; init; } = VantrelServerManager.Offline;
}
