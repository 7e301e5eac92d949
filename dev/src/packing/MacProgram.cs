using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Dev.Packing;

/// <summary>
/// A program for macOS with an ad-hoc signature: one in nobody's name, which only proves that nothing was changed. The .NET
/// SDK signs what it builds like this, but doesn't know of the app round the program.
/// </summary>
public sealed class MacProgram
{
    private const uint Magic = 0xFEEDFACF;
    private const uint SegmentCommand = 0x19;
    private const uint SignatureCommand = 0x1D;
    private const int PageLength = 4096;
    private const int DirectoryHeaderLength = 88;

    private readonly byte[] _file;
    private readonly int _signatureCommand;
    private readonly int _lastSegment;

    /// <exception cref="InvalidDataException">It's no program for one kind of processor, or was never signed.</exception>
    public MacProgram(byte[] file)
    {
        _file = file;

        if (file.Length < 32 || Read(0) != Magic)
            throw new InvalidDataException("This is no program for macOS.");

        var place = 32;

        for (var left = Read(16); left > 0; left--, place += (int)Read(place + 4))
        {
            if (Read(place) == SignatureCommand)
                _signatureCommand = place;
            else if (Read(place) == SegmentCommand && Encoding.ASCII.GetString(file, place + 8, 10) == "__LINKEDIT")
                _lastSegment = place;
        }

        if (_signatureCommand == 0 || _lastSegment == 0)
            throw new InvalidDataException("This program for macOS has no signature that could be replaced.");
    }

    /// <summary>The same program with a signature that also covers the app round it.</summary>
    /// <param name="name">The app's identifier.</param>
    /// <param name="info">The app's Info.plist.</param>
    /// <param name="files">The list of the app's other files, with their hashes.</param>
    public byte[] Sign(string name, byte[] info, byte[] files)
    {
        var codeLength = (int)Read(_signatureCommand + 8);
        var pages = (codeLength + PageLength - 1) / PageLength;
        byte[] requirements = [.. Numbers(0xFADE0C01, 12, 0)];
        byte[] certificate = [.. Numbers(0xFADE0B01, 8)];
        byte[][] others = [SHA256.HashData(files), SHA256.HashData(requirements), SHA256.HashData(info)];

        const int DirectoryPlace = 36;
        var firstPage = DirectoryHeaderLength + name.Length + 1 + others.Length * SHA256.HashSizeInBytes;
        var directoryLength = firstPage + pages * SHA256.HashSizeInBytes;
        var requirementsPlace = DirectoryPlace + directoryLength;
        var certificatePlace = requirementsPlace + requirements.Length;
        var length = certificatePlace + certificate.Length;

        // The first page tells how long the signature is, so that comes before the hashes.
        var code = _file[..codeLength];
        var segmentLength = codeLength + length - BinaryPrimitives.ReadInt64LittleEndian(code.AsSpan(_lastSegment + 40));
        BinaryPrimitives.WriteInt32LittleEndian(code.AsSpan(_signatureCommand + 12), length);
        BinaryPrimitives.WriteInt64LittleEndian(code.AsSpan(_lastSegment + 32), (segmentLength + 0x3FFF) & ~0x3FFF);
        BinaryPrimitives.WriteInt64LittleEndian(code.AsSpan(_lastSegment + 48), segmentLength);

        return
        [
            .. code,
            .. Numbers(0xFADE0CC0, length, 3, 0, DirectoryPlace, 2, requirementsPlace, 0x10000, certificatePlace),

            // Version, ad hoc, places of the hashes and the name, counts; then 32 bytes of SHA-256 for each 2^12 of code.
            .. Numbers(0xFADE0C02, directoryLength, 0x20400, 2, firstPage, DirectoryHeaderLength, others.Length, pages, codeLength, 0x2002000C),

            // No team and no scattered code. All of the file may hold code, and it's a main program.
            .. Numbers(0, 0, 0, 0, 0, 0, 0, 0, 0, codeLength, 0, 1),
            .. Encoding.ASCII.GetBytes(name), 0,
            .. others.SelectMany(hash => hash),
            .. code.Chunk(PageLength).SelectMany(SHA256.HashData),
            .. requirements,
            .. certificate,
        ];
    }

    private uint Read(int place) => BinaryPrimitives.ReadUInt32LittleEndian(_file.AsSpan(place));

    /// <summary>Signatures write their numbers with the highest byte first, unlike the program round them.</summary>
    private static IEnumerable<byte> Numbers(params long[] numbers) =>
        numbers.SelectMany(number => new[] { (byte)(number >> 24), (byte)(number >> 16), (byte)(number >> 8), (byte)number });
}
