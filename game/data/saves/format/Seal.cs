using System.Text;

namespace SaveLoadSystem;

/// <summary>
/// A checksum over a save file, without which a flipped bit in a number would go unnoticed. It stands in the name of the
/// library that the classes belong to, where other readers don't mind it.
/// </summary>
internal static class Seal
{
    private const string Label = "Game, Checksum=";
    private const string Sum = "00000000";

    // What comes before the name: the header, then kind, id and length of the library's record.
    private const int Start = 17 + 1 + sizeof(int) + 1;
    private const int End = Start + 23;

    /// <summary>The library's name, until <see cref="Close"/> fills in the sum.</summary>
    public const string Blank = Label + Sum;

    public static void Close(Span<byte> file) =>
        Encoding.ASCII.GetBytes($"{Checksum.Of(file[End..]):x8}", file[(End - Sum.Length)..]);

    public static bool IsBroken(ReadOnlySpan<byte> file)
    {
        // Another program has written the file if it gives its library another name.
        if (file.Length < End || file[Start - 1] != Blank.Length)
            return false;

        return Encoding.ASCII.GetString(file[Start..End]) != $"{Label}{Checksum.Of(file[End..]):x8}";
    }
}
