using System.Text.Json;

namespace Game.Config;

/// <summary>
/// Reads and writes overrides of the remote configuration: a text such as <c>{"_crafts":[…]}</c>, with one item for each asset of a list.
/// They hold until the game ends.
/// </summary>
internal static class RemoteValues
{
    /// <summary>
    /// Gives each target the item at its place, as far as both lists go. A text that can't be read changes nothing, and an
    /// item with a negative price, time or strength leaves its target as it is.
    /// </summary>
    public static void Write<TTarget, TItem>(string? text, string key, IReadOnlyList<TTarget> targets, Action<TTarget, TItem> apply)
        where TTarget : Asset
    {
        if (string.IsNullOrWhiteSpace(text))
            return;

        var world = GameStatics.World;
        List<TItem>? items;

        try
        {
            // Only the one key is read: others may hold anything.
            var json = Json.FieldsWith(world.Assets);
            items = json.Read<Dictionary<string, JsonElement>>(text)?.TryGetValue(key, out var list) == true ? json.Read<List<TItem>>(list.GetRawText()) : null;
        }
        catch (JsonException exception)
        {
            world.Log.Error($"The remote values {key} can't be read, so content keeps its own. {exception.Message}");
            return;
        }

        foreach (var (target, item) in targets.Zip(items ?? []))
        {
            if (item is null)
                world.Log.Error($"The remote values {key} have nothing for {target}, which keeps its own values.");
            else if (HasNegative(JsonElement.Parse(Json.Fields.Write(item))))
                world.Log.Error($"The remote values {key} have a negative number for {target}, which keeps its own values.");
            else
                apply(target, item);
        }
    }

    /// <summary>Logs the present values in the form that <see cref="Write"/> understands.</summary>
    public static void Read<TTarget, TItem>(string key, IEnumerable<TTarget> targets, Func<TTarget, TItem> get) =>
        GameStatics.World.Log.Message(Json.Fields.Write(new Dictionary<string, List<TItem>> { [key] = [.. targets.Select(get)] }));

    // Places and angles may be negative.
    private static bool HasNegative(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Number => value.GetDouble() < 0,
        JsonValueKind.Array => value.EnumerateArray().Any(HasNegative),
        JsonValueKind.Object => value.EnumerateObject()
            .Any(member => !member.Name.Contains("Offset") && !member.Name.Contains("Limit") && HasNegative(member.Value)),
        _ => false,
    };
}
