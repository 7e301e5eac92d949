/*
 * Seals a small made-up app and then reads the result byte by byte, without help from the packing
 * code. The chain runs from the files to the list of their hashes, and from there to the directory
 * in the program's signature, which also holds the hashes of Info.plist and of the program's
 * pages. A second test compares the languages in the real Info.plist with those of the game.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Dev.Packing;
using Engine;
using Game;

namespace Tests.Packing;

/// <summary>Reads the seal of an app as macOS does, which starts no program whose hashes are wrong.</summary>
public sealed class MacAppTests : IDisposable
{
    private const int HashLength = SHA256.HashSizeInBytes;

    private readonly string _app = Directory.CreateTempSubdirectory("last-yard-").FullName;

    [Fact]
    public void A_seal_covers_the_program_and_every_file_round_it()
    {
        var info = Write("Info.plist", Encoding.UTF8.GetBytes(
            "<plist><dict><key>CFBundleExecutable</key><string>Game</string><key>CFBundleIdentifier</key><string>a.game</string></dict></plist>"));
        // The space and the ampersand show that a name survives being written as XML.
        var text = Write("Resources/texts & more/start.json", "{}"u8.ToArray());
        Write("MacOS/Game", Program(code: 10_000));

        MacApp.Seal(_app);

        var list = File.ReadAllBytes(Locate("_CodeSignature/CodeResources"));
        var hashes = XDocument.Load(new MemoryStream(list)).Root!.Element("dict")!.Element("dict")!;
        // Only the resource is listed; Info.plist and the program are covered by the signature
        // itself.
        Assert.Equal("Resources/texts & more/start.json", Assert.Single(hashes.Elements("key")).Value);
        Assert.Equal(Convert.ToBase64String(SHA256.HashData(text)), hashes.Descendants("data").Single().Value);

        // Read again after sealing, because Seal changes lengths in the header, and the hash of
        // the first page has to cover the changed header.
        var program = File.ReadAllBytes(Locate("MacOS/Game"));
        // The new signature begins where the old one did, so it replaces the old one instead of
        // following it.
        var signature = program.AsSpan(10_000);
        // The last segment begins at 8,000 and has to reach the new end of the file.
        Assert.Equal(program.Length - 8_000, BinaryPrimitives.ReadInt64LittleEndian(program.AsSpan(32 + 48)));
        Assert.Equal(signature.Length, BinaryPrimitives.ReadInt32LittleEndian(program.AsSpan(32 + 72 + 12)));
        Assert.Equal(signature.Length, Number(signature, 4));

        var directory = signature[Number(signature, 16)..];
        var firstPage = Number(directory, 16);
        Assert.Equal("a.game\0"u8, directory.Slice(Number(directory, 20), 7));
        // These hashes lie in front of the page hashes and are counted backwards: Info.plist is
        // the first before them, the list of resources the third.
        Assert.Equal(SHA256.HashData(info), directory.Slice(firstPage - HashLength, HashLength));
        Assert.Equal(SHA256.HashData(list), directory.Slice(firstPage - (3 * HashLength), HashLength));

        // 10,000 bytes make pages of 4,096, 4,096 and 1,808 bytes, so three hashes; the last page
        // is hashed at its real length, without padding.
        var pages = program[..10_000].Chunk(4096).SelectMany(SHA256.HashData).ToArray();
        Assert.Equal(pages, directory.Slice(firstPage, pages.Length));
        Assert.Equal(Number(directory, 4), firstPage + pages.Length);
    }

    [Fact]
    public void The_app_declares_every_language_of_the_game()
    {
        var root = Path.GetDirectoryName(new WorldOptions().ContentFolder)!;
        // Several codes may lead to the same variant, hence Distinct below; sorting makes the
        // order in the file irrelevant.
        var languages = XDocument.Load(Path.Combine(root, "dev/packing/Info.plist")).Descendants("array").Single().Elements()
            .Select(code => LocalizationSettings.GetLanguageVariant(SystemLanguage.Of(new CultureInfo(code.Value))));

        Assert.Equal(LocalizationSettings.Languages.Select(LocalizationSettings.GetLanguageVariant).Order(), languages.Distinct().Order());
    }

    public void Dispose() => Directory.Delete(_app, recursive: true);

    /// <summary>As a compiler leaves it: a header with its last segment, from byte 8,000 on, and an old signature of 100 bytes.</summary>
    private static byte[] Program(int code)
    {
        var file = new byte[code + 100];
        // Random bytes make each page different, so hashes in the wrong order would be noticed.
        // The first 200 bytes stay zero but for the header written below.
        Random.Shared.NextBytes(file.AsSpan(200));
        Put(0, 0xFEEDFACF);
        Put(16, 2);
        Put(32, 0x19);
        Put(32 + 4, 72);
        "__LINKEDIT"u8.CopyTo(file.AsSpan(32 + 8));
        Put(32 + 40, 8_000);
        Put(32 + 72, 0x1D);
        Put(32 + 72 + 4, 16);
        Put(32 + 72 + 8, (uint)code);
        return file;

        void Put(int place, uint number) => BinaryPrimitives.WriteUInt32LittleEndian(file.AsSpan(place), number);
    }

    /// <summary>
    /// The signature stores its numbers with the high byte first, unlike the program's header,
    /// which Put writes with the low byte first.
    /// </summary>
    private static int Number(ReadOnlySpan<byte> signature, int place) => BinaryPrimitives.ReadInt32BigEndian(signature[place..]);

    private byte[] Write(string name, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Locate(name))!);
        File.WriteAllBytes(Locate(name), bytes);
        return bytes;
    }

    private string Locate(string name) => Path.Combine(_app, "Contents", name);
}
