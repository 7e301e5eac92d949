using System.Collections.Concurrent;

namespace SaveLoadSystem;

/// <summary>How the values of one type are written to a save file and read back.</summary>
internal abstract class Form
{
    private static readonly ConcurrentDictionary<Type, Form> Known = new()
    {
        [typeof(bool)] = new NumberForm<bool>(1),
        [typeof(int)] = new NumberForm<int>(8),
        [typeof(uint)] = new NumberForm<uint>(15),
        [typeof(float)] = new NumberForm<float>(11),
        [typeof(double)] = new NumberForm<double>(6),
        [typeof(DateTime)] = new DateForm(),
        [typeof(string)] = new TextForm(),
    };

    public static Form Of(Type type) => Known.GetOrAdd(type, static type => (Form)System.Activator.CreateInstance(Choose(type))!);

    /// <summary>Describes a member of this type, as part of a class.</summary>
    public abstract void WriteKind(RecordWriter file);

    public virtual void WriteKindDetail(RecordWriter file) { }

    /// <summary>Writes what a reference stands for.</summary>
    public virtual void WriteObject(RecordWriter file, int id, object value) =>
        throw new NotSupportedException($"{value.GetType().Name} stands in its place.");

    private static Type Choose(Type type)
    {
        if (!type.IsGenericType)
            return typeof(RecordForm<>).MakeGenericType(type);

        var kind = type.GetGenericTypeDefinition();
        var form = kind == typeof(List<>) ? typeof(ListForm<>)
            : kind == typeof(HashSet<>) ? typeof(SetForm<>)
            : kind == typeof(Dictionary<,>) ? typeof(MapForm<,>)
            : throw new NotSupportedException($"A save file can't hold a {type.Name}. Use a list, set or dictionary.");

        return form.MakeGenericType(type.GetGenericArguments());
    }
}

/// <inheritdoc/>
internal abstract class Form<T> : Form
{
    /// <summary>Takes the place of what a file lacks.</summary>
    public abstract T Empty { get; }

    public abstract void Write(RecordWriter file, T value);

    /// <summary>Writes an entry of a collection.</summary>
    public virtual void WriteEntry(RecordWriter file, T value) => Write(file, value);

    /// <summary>Takes a number, a text, or the record of anything else.</summary>
    public abstract T Read(object stored);

    /// <summary>Fills the gaps in what another reader has made.</summary>
    public virtual void Repair(T value) { }
}
