using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A field or property that content may set and copies take over.</summary>
internal abstract class AuthoredMember(MemberInfo member, Type type)
{
    private bool? _isOptional;
    private bool? _isNeeded;
    private bool? _isNotBelow0;

    /// <summary>The name in content files: camelCase, without underscore.</summary>
    public string Key { get; } = KeyOf(member.Name);

    public Type Type { get; } = type;

    public MemberInfo Member { get; } = member;

    /// <summary>Copies share the value: it never refers to anything that belongs to the copied tree.</summary>
    public bool IsShared { get; } = AuthoredType.IsShared(type);

    /// <inheritdoc cref="AuthoredType.IsComplete"/>
    public bool IsComplete { get; } = AuthoredType.IsComplete(type);

    /// <summary>Marked with <see cref="FillsItselfAttribute"/>.</summary>
    public bool FillsItself { get; } = member.IsDefined(typeof(FillsItselfAttribute));

    /// <summary>Marked with <see cref="MainValueAttribute"/>.</summary>
    public bool IsMainValue { get; } = member.IsDefined(typeof(MainValueAttribute));

    /// <summary>The game gets along without a value.</summary>
    public bool IsOptional => _isOptional ??= Type.IsValueType || IsNullable(Member);

    /// <summary>
    /// Content has to name it, even to write a 0: a <c>required</c> member, or a parameter of a record struct without a
    /// default value.
    /// </summary>
    public bool IsNeeded => _isNeeded ??= Member.IsDefined(typeof(RequiredMemberAttribute)) || (IsParameter(Member) && !IsNullable(Member));

    /// <summary>Marked with <see cref="NotBelow0Attribute"/>, or part of a class that is.</summary>
    public bool IsNotBelow0 => _isNotBelow0 ??= Member.IsDefined(typeof(NotBelow0Attribute)) || Member.DeclaringType!.IsDefined(typeof(NotBelow0Attribute));

    public abstract object? Get(object owner);

    public abstract void Set(object owner, object? value);

    /// <summary>Makes the member from a field, or from a property through its quickest accessor.</summary>
    public static AuthoredMember Of(MemberInfo member)
    {
        if (member is FieldInfo field)
            return new FieldMember(field, field);

        var property = (PropertyInfo)member;
        var stored = property.DeclaringType!.GetField(
            $"<{property.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic);

        if (stored is not null)
            return new FieldMember(property, stored);

        if (property.SetMethod is null || property.GetMethod is null)
            throw new NotSupportedException($"{property.DeclaringType}.{property.Name} is authored, but can't be both read and set.");

        return property.DeclaringType!.IsValueType ? new SlowMember(property) : (AuthoredMember)Activator.CreateInstance(
            typeof(PropertyMember<,>).MakeGenericType(property.DeclaringType, property.PropertyType), property)!;
    }

    public static string KeyOf(string name)
    {
        var key = name.TrimStart('_');
        return System.Text.Json.JsonNamingPolicy.CamelCase.ConvertName(key);
    }

    private static bool IsParameter(MemberInfo member) => member.DeclaringType!.IsValueType && member.DeclaringType.GetConstructors()
        .Any(constructor => constructor.GetParameters().Any(parameter => parameter.Name == member.Name && !parameter.HasDefaultValue));

    private static bool IsNullable(MemberInfo member)
    {
        var context = new NullabilityInfoContext();
        var state = member is FieldInfo field ? context.Create(field) : context.Create((PropertyInfo)member);
        return state.ReadState == NullabilityState.Nullable || state.WriteState == NullabilityState.Nullable;
    }

    private sealed class FieldMember(MemberInfo member, FieldInfo field) : AuthoredMember(member, field.FieldType)
    {
        public override object? Get(object owner) => field.GetValue(owner);

        public override void Set(object owner, object? value) => field.SetValue(owner, value);
    }

    private sealed class PropertyMember<TOwner, TValue>(PropertyInfo property) : AuthoredMember(property, typeof(TValue))
        where TOwner : class
    {
        private readonly Func<TOwner, TValue> _get = property.GetMethod!.CreateDelegate<Func<TOwner, TValue>>();
        private readonly Action<TOwner, TValue> _set = property.SetMethod!.CreateDelegate<Action<TOwner, TValue>>();

        public override object? Get(object owner) => _get((TOwner)owner);

        public override void Set(object owner, object? value) => _set((TOwner)owner, (TValue)value!);
    }

    private sealed class SlowMember(PropertyInfo property) : AuthoredMember(property, property.PropertyType)
    {
        public override object? Get(object owner) => property.GetValue(owner);

        public override void Set(object owner, object? value) => property.SetValue(owner, value);
    }
}
