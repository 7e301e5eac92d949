/*
 * Searches the game's assembly by reflection for static fields that GameStatics.Reset leaves
 * dirty. The test collects the fields that can be reassigned, and SurvivesReset tries them one by
 * one: it writes a foreign value from OtherThan, resets, and looks whether that value is still
 * there. Each field gets its clean value back before the next one is tried, so that one forgotten
 * field does not disturb the others.
 */
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using Game.Core;

namespace Tests.Core;

public sealed class GameStaticsTests
{
    /// <summary>A static value that <see cref="GameStatics.Reset"/> forgets would reach from one world into the next.</summary>
    [Fact]
    public void A_reset_restores_every_static_field_that_can_change()
    {
        // Whatever ran earlier in this process may have left values behind. What is read as clean
        // below must be the state after a reset.
        GameStatics.Reset();

        // Static fields of open generic types cannot be read without type arguments. The attribute
        // is looked up on the type and not on the field, so the backing fields of static
        // auto-properties with a setter are still tested.
        var fields = from type in typeof(GameStatics).Assembly.GetTypes()
                     where !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute))
                     from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
                     where field is { IsInitOnly: false, IsLiteral: false }
                     select field;

        var forgotten = fields.Where(SurvivesReset).Select(field => $"{field.DeclaringType!.Name}.{field.Name}").ToList();
        Assert.True(forgotten.Count == 0, $"Add these to the reset: {string.Join(", ", forgotten)}");
    }

    private static bool SurvivesReset(FieldInfo field)
    {
        var clean = field.GetValue(null);
        // Reflection boxes an int? as a plain int or as null, so the foreign value is made for the
        // underlying type.
        var dirty = OtherThan(clean, Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType);
        field.SetValue(null, dirty);
        GameStatics.Reset();

        var left = field.GetValue(null);
        field.SetValue(null, clean);
        // Values are boxed anew at each read and must be compared by content. For references it
        // counts whether the foreign object itself is still there, so a reset may well put a new
        // object in place of the clean one.
        return field.FieldType.IsValueType ? !Equals(left, clean) : ReferenceEquals(left, dirty);
    }

    /// <summary>
    /// The arms are tried from top to bottom. A bool is flipped, as 77 would convert to true and
    /// might equal the clean value; an int of 0 becomes 77. The last arm creates an object without
    /// running a constructor, and for an abstract class it takes the first concrete subclass in the
    /// same assembly.
    /// </summary>
    private static object OtherThan(object? value, Type type) => value switch
    {
        bool flag => !flag,
        _ when type.IsEnum => Enum.ToObject(type, 77),
        _ when type.IsPrimitive => Convert.ChangeType(77, type),
        _ when type == typeof(string) => "left over",
        _ when type == typeof(DateTime) => DateTime.MaxValue,
        _ when type == typeof(TimeSpan) => TimeSpan.MaxValue,
        _ when type.IsArray => Array.CreateInstance(type.GetElementType()!, 1),
        _ when type.IsInterface => DispatchProxy.Create(type, typeof(Idle)),
        _ when type.IsAssignableTo(typeof(Delegate)) => DoNothing(type),
        _ => RuntimeHelpers.GetUninitializedObject(type.IsAbstract ? type.Assembly.GetTypes().First(kind => !kind.IsAbstract && kind.IsSubclassOf(type)) : type),
    };

    /// <summary>
    /// Builds a delegate of exactly the given type: the parameters are taken from its Invoke
    /// method, and the body is merely the default of the return type, or nothing for void.
    /// </summary>
    private static Delegate DoNothing(Type type)
    {
        var call = type.GetMethod(nameof(Action.Invoke))!;
        return Expression.Lambda(type, Expression.Default(call.ReturnType), call.GetParameters().Select(given => Expression.Parameter(given.ParameterType))).Compile();
    }

    /// <summary>Stands for an object of any interface.</summary>
    public class Idle : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => null;
    }
}
