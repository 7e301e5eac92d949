using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Tells whether stored bytes are still what was written. It finds accidents, not forgeries.</summary>
public static class Checksum
{
    public static uint Of(ReadOnlySpan<byte> bytes)
    {
        var sum = uint.MaxValue;

        foreach (var part in MemoryMarshal.Cast<byte, ulong>(bytes))
            sum = BitOperations.Crc32C(sum, part);

        foreach (var rest in bytes[(bytes.Length / sizeof(ulong) * sizeof(ulong))..])
            sum = BitOperations.Crc32C(sum, rest);

        return sum;
    }
}
