/*
 * Turns a logged error into an "exception" event that also names the current scene.
 */
using System.Text.Json;

namespace Game;

public static class VantrelDebug
{
    public static void LogCallback(string condition, string stackTrace) =>
        VantrelManager.SendEvent("exception", JsonSerializer.Serialize(new { scene = GameStatics.World.Objects.Current.Name, condition, stackTrace }));
}
