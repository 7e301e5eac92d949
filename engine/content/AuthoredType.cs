using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// What content may set on a class: its members marked <see cref="AuthoredAttribute"/>, inherited ones first. Structs
/// need no mark.
/// </summary>
internal sealed class AuthoredType
{
    private const BindingFlags AllFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, AuthoredType> Known = [];
    private static readonly ConcurrentDictionary<Type, bool> Shared = [];
    private static readonly ConcurrentDictionary<Type, bool> Complete = [];

    private readonly Dictionary<string, AuthoredMember> _byKey = [];
    private readonly Type _type;
    private readonly bool _hasConstructor;

    private AuthoredType(Type type)
    {
        _type = type;
        _hasConstructor = type.IsValueType || type.GetConstructor(Own, []) is not null;
        Members = Collect(type);

        foreach (var member in Members)
        {
            if (!_byKey.TryAdd(member.Key, member))
                throw new NotSupportedException($"{type} has several members that content would call \"{member.Key}\". Rename one.");
        }
    }

    public IReadOnlyList<AuthoredMember> Members { get; }

    /// <summary>The member that a text sets when it stands for the whole object.</summary>
    public AuthoredMember? MainValue => Members.FirstOrDefault(member => member.IsMainValue);

    /// <summary>Components are made by their constructors; a plain object without a parameterless one is made uninitialised.</summary>
    public bool CanCreate => _hasConstructor || !_type.IsAssignableTo(typeof(Component));

    public static AuthoredType Of(Type type) => Known.GetOrAdd(type, static type => new AuthoredType(type));

    /// <summary>Values of this type may be shared by a tree and its copies.</summary>
    public static bool IsShared(Type type) => Shared.GetOrAdd(type, FindIfShared);

    /// <summary>Nothing in a value of this type can be empty, or checks itself.</summary>
    public static bool IsComplete(Type type) => Complete.GetOrAdd(type, FindIfComplete);

    public AuthoredMember? Find(string key) => _byKey.GetValueOrDefault(key);

    /// <summary>A fresh object, made by the parameterless constructor if there is one.</summary>
    public object Create()
    {
        if (_hasConstructor)
            return Activator.CreateInstance(_type, nonPublic: true)!;

        if (!CanCreate)
            throw new NotSupportedException($"{_type.Name} can't be made by content or copied: give it a parameterless constructor.");

        return RuntimeHelpers.GetUninitializedObject(_type);
    }

    private static bool FindIfShared(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(decimal)
        || type.IsAssignableTo(typeof(Asset)) || type.IsAssignableTo(typeof(Delegate)) || type.IsAssignableTo(typeof(MemberInfo))
        || (type.IsValueType && Array.TrueForAll(type.GetFields(AllFields), field => IsShared(field.FieldType)));

    private static bool FindIfComplete(Type type) => type.IsPrimitive || (type.IsValueType && !type.IsAssignableTo(typeof(IChecked))
        && Array.TrueForAll(type.GetFields(AllFields), field => IsComplete(field.FieldType)));

    private static List<AuthoredMember> Collect(Type type)
    {
        var members = type.BaseType is { } baseType && baseType != typeof(object) ? [.. Of(baseType).Members] : new List<AuthoredMember>();
        var isMarked = type.IsValueType || type.IsDefined(typeof(AuthoredAttribute), inherit: true);

        foreach (var member in type.GetFields(Own).Concat<MemberInfo>(type.GetProperties(Own)).OrderBy(member => member.MetadataToken))
        {
            if (members.Exists(known => known.Member.Name == member.Name && known.Member is PropertyInfo))
                continue;

            // A marked field stands for the property that shows it.
            if (member.IsDefined(typeof(AuthoredAttribute))
                || (isMarked && IsPublicAndSettable(member) && !members.Exists(known => known.Key == AuthoredMember.KeyOf(member.Name))))
                members.Add(AuthoredMember.Of(member));
        }

        return members;
    }

    private static bool IsPublicAndSettable(MemberInfo member) => member switch
    {
        FieldInfo field => field is { IsPublic: true, IsInitOnly: false } && !field.FieldType.IsAssignableTo(typeof(Delegate)),
        PropertyInfo property => property.SetMethod is { IsPublic: true } && !property.PropertyType.IsAssignableTo(typeof(Delegate))
            && property.GetIndexParameters().Length == 0,
        _ => false,
    };
}
