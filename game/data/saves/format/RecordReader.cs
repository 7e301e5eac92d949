using System.Formats.Nrbf;
using System.Runtime.Serialization;

namespace SaveLoadSystem;

/// <summary>Reads what <see cref="RecordWriter"/> has written. What a file lacks gets its default.</summary>
internal static class RecordReader
{
    /// <summary>Throws one or another exception if the file is damaged.</summary>
    public static T ReadAll<T>(byte[] bytes)
    {
        if (Seal.IsBroken(bytes))
            throw new SerializationException("The content has changed since it was written.");

        return Complete((T)((Form<T>)Form.Of(typeof(T))).Read(NrbfDecoder.Decode(new MemoryStream(bytes)))!);
    }

    /// <summary>Gives everything that a record lacks its default, all the way down.</summary>
    public static T Complete<T>(T record)
    {
        ((Form<T>)Form.Of(typeof(T))).Repair(record);
        return record;
    }
}
