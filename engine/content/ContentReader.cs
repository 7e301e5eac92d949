/*
 * Turns the bytes of a content file into a tree of ContentNode, each noting the line its value
 * starts in. ReadFile loads the bytes, Read checks the encoding, and Parse builds the tree in one
 * forward pass. Unreadable files, wrong encoding, bad JSON and repeated keys leave as
 * ContentException, which Content.Read records as a cause. Nothing is kept between calls.
 */
using System.Text;
using System.Text.Json;
using System.Text.Unicode;

namespace Engine;

/// <summary>Turns the text of a content file into nodes.</summary>
internal static class ContentReader
{
    private static readonly JsonReaderOptions Options = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <exception cref="ContentException">The file can't be opened, isn't JSON, or names a key twice.</exception>
    public static ContentNode ReadFile(string path, string shownAs)
    {
        try
        {
            return Read(File.ReadAllBytes(path), shownAs);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new ContentException($"{shownAs} can't be read: {exception.Message}", exception);
        }
    }

    public static ContentNode Read(ReadOnlySpan<byte> text, string shownAs)
    {
        // Utf8JsonReader rejects a byte order mark as an invalid character, so it is cut off
        // first.
        if (text.StartsWith(Encoding.UTF8.Preamble))
            text = text[Encoding.UTF8.Preamble.Length..];

        // Without this, GetString would throw InvalidOperationException on bad bytes, which the
        // catch below lets through.
        if (!Utf8.IsValid(text))
            throw new ContentException($"{shownAs} is damaged, or no text in UTF-8. Save it anew as UTF-8.");

        try
        {
            return Parse(text, shownAs);
        }
        catch (JsonException exception)
        {
            // The reader appends its own count of lines and bytes, which the message already has.
            var reason = exception.Message.StartsWith("'0x0A'") ? "a text has no quote at its end." : exception.Message.Split(" LineNumber:")[0];
            throw new ContentException($"{shownAs}:{exception.LineNumber + 1}: {reason}", exception);
        }
    }

    private static ContentNode Parse(ReadOnlySpan<byte> text, string shownAs)
    {
        var reader = new Utf8JsonReader(text, Options);
        var (line, counted) = (1, 0);
        var key = "";
        ContentNode? root = null;
        ContentNode? around = null;

        while (reader.Read())
        {
            var start = (int)reader.TokenStartIndex;
            line += text[counted..start].Count((byte)'\n');
            counted = start;

            switch (reader.TokenType)
            {
                case JsonTokenType.PropertyName:
                    key = reader.GetString()!;

                    if (around![key] is { } first)
                        throw new ContentException($"{shownAs}:{line}: \"{key}\" is set twice, first in line {first.Line}.");

                    continue;

                case JsonTokenType.EndObject or JsonTokenType.EndArray:
                    // Closing the root sets this to null.
                    around = around!.Parent;
                    continue;
            }

            var node = new ContentNode(shownAs, line, reader.TokenType, around, key) { Text = TextOf(ref reader) };
            around?.Add(node);
            root ??= node;
            // List entries must not inherit a key: in {"a": [1, 2]} the list gets "a", 1 and 2 get
            // "".
            key = "";

            if (node.IsObject || node.IsList)
                around = node;
        }

        // Never null here, since the reader throws JsonException on text without a value.
        return root!;
    }

    private static string TextOf(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.String => reader.GetString()!,
        JsonTokenType.StartObject or JsonTokenType.StartArray => "",
        _ => Encoding.UTF8.GetString(reader.ValueSpan),
    };
}
