/*
 * Turns a class or struct marked [Serializable] into an MS-NRBF record and back, by reflection
 * over its instance fields. Writing takes two steps: Write puts down only a reference and queues
 * the value, and RecordWriter.WriteAll later calls WriteObject, which describes the class once and
 * then only points back to that description. Read fills a fresh Empty field by field, so a record
 * has to carry exactly the name of T. Repair walks the same fields of a finished object.
 */
using System.Formats.Nrbf;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Serialization;

namespace SaveLoadSystem;

/// <summary>
/// A record stands as one class, with all its fields under their names; a property goes by its own. Only classes of our
/// tree are ever made from a file: each field takes its own class and no other.
/// </summary>
internal sealed class RecordForm<T> : Form<T>
{
    private const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly string Name = typeof(T).FullName!;
    private static readonly ConstructorInfo? Constructor = typeof(T).GetConstructor([]);

    /// <summary>
    /// Names, kinds and values all go out in the order of this one array, which is what ties a
    /// value to its field.
    /// </summary>
    private readonly RecordField[] _fields = [.. typeof(T).GetFields(Instance).Select(RecordField.Of)];

    public RecordForm()
    {
        if (!typeof(T).IsDefined(typeof(SerializableAttribute)))
            throw new NotSupportedException($"{typeof(T)} is no record of a save file. If it should be one, mark it as [Serializable].");
    }

    /// <summary>
    /// A struct without a parameterless constructor of its own gives no Constructor here, so it
    /// starts with zeroed fields.
    /// </summary>
    public override T Empty => (T)(Constructor?.Invoke(null) ?? RuntimeHelpers.GetUninitializedObject(typeof(T)));

    public override void WriteKind(RecordWriter file) => file.Write((byte)4);

    public override void WriteKindDetail(RecordWriter file)
    {
        file.Write(Name);
        file.Write(RecordWriter.Library);
    }

    public override void Write(RecordWriter file, T value) => file.WriteReference(value ?? Empty!, this);

    public override void WriteObject(RecordWriter file, int id, object value)
    {
        // The lookup also registers this id as the first of its class, so Describe must follow at
        // once when it fails.
        if (file.TryFindClass(this, id, out var first))
        {
            file.Write(Mark.KnownClass);
            file.Write(id);
            file.Write(first);
        }
        else
        {
            Describe(file, id);
        }

        foreach (var field in _fields)
            field.Write(file, value);
    }

    public override T Read(object stored)
    {
        var record = (ClassRecord)stored;

        if (record.TypeName.FullName != Name)
            throw new SerializationException($"There is a {record.TypeName.FullName} where a {Name} belongs.");

        // Held as object, so a struct stays in one box and keeps what the fields set by
        // reflection.
        object value = Empty!;

        foreach (var field in _fields)
            field.Read(record, value);

        return (T)value;
    }

    public override void Repair(T value)
    {
        // A struct would be boxed into a copy here, and repairs to the copy would be lost.
        if (typeof(T).IsValueType)
            return;

        foreach (var field in _fields)
            field.Repair(value!);
    }

    private void Describe(RecordWriter file, int id)
    {
        file.Write(Mark.Class);
        file.Write(id);
        file.Write(Name);
        file.Write(_fields.Length);

        foreach (var field in _fields)
            file.Write(field.Name);

        // The format wants all kinds together before the first detail, so these loops can't be
        // merged.
        foreach (var field in _fields)
            field.Form.WriteKind(file);

        foreach (var field in _fields)
            field.Form.WriteKindDetail(file);

        file.Write(RecordWriter.Library);
    }
}
