using System.Formats.Nrbf;
using System.Reflection;
using System.Reflection.Emit;

namespace SaveLoadSystem;

/// <summary>One field of a record.</summary>
internal abstract class RecordField(string name, Form form)
{
    public string Name => name;

    public Form Form => form;

    public static RecordField Of(FieldInfo field)
    {
        // An enumeration is stored as its number.
        var type = field.FieldType.IsEnum ? typeof(int) : field.FieldType;

        // The field behind an automatic property is called <Name>k__BackingField.
        var name = field.Name[0] == '<' ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

        return (RecordField)System.Activator.CreateInstance(typeof(RecordField<>).MakeGenericType(type), name, field)!;
    }

    public abstract void Write(RecordWriter file, object owner);

    /// <summary>Leaves the field as it is if the file has nothing for it.</summary>
    public abstract void Read(ClassRecord record, object owner);

    public abstract void Repair(object owner);
}

internal sealed class RecordField<T>(string name, FieldInfo field) : RecordField(name, Form.Of(typeof(T)))
{
    private readonly Form<T> _form = (Form<T>)Form.Of(typeof(T));
    private readonly Place _placeIn = Locate(field);

    private delegate ref T Place(object owner);

    public override void Write(RecordWriter file, object owner) => _form.Write(file, _placeIn(owner));

    public override void Read(ClassRecord record, object owner)
    {
        if (record.HasMember(Name) && record.GetRawValue(Name) is { } stored)
            _placeIn(owner) = _form.Read(stored);
    }

    public override void Repair(object owner)
    {
        ref var value = ref _placeIn(owner);

        if (value is null)
            value = _form.Empty;
        else
            _form.Repair(value);
    }

    /// <summary>Reflection would put each number into an object of its own, twenty times a second.</summary>
    private static Place Locate(FieldInfo field)
    {
        var method = new DynamicMethod(field.Name, typeof(T).MakeByRefType(), [typeof(object)], field.DeclaringType!, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);

        if (field.DeclaringType!.IsValueType)
            code.Emit(OpCodes.Unbox, field.DeclaringType);

        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Place>();
    }
}
