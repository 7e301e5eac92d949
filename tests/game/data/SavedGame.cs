/*
 * Starts a game world with a save store and hands that store to the static save handlers, so that
 * tests can save, restart on the same files and compare. Fill and Describe both walk the fields of
 * a record by reflection: one gives them recognisable values, the other turns them into text. A
 * value that was lost or reset on its way through a file therefore shows as a difference.
 */
using System.Collections;
using System.Reflection;
using Engine;
using Game;
using Game.Core;
using SaveLoadSystem;

namespace Tests.Data;

/// <summary>A running game with its save store, and what tests of saves need again and again.</summary>
public sealed class SavedGame : IDisposable
{
    public SavedGame(DataFolder? data = null)
    {
        Running = new TestWorld(new WorldOptions { Seed = 1, Data = data ?? new DataFolder(), Assemblies = [typeof(GameStatics).Assembly] });
        Store = new SaveLoadSystemBinaryFIle(Running.World);
        // Comes before the handlers, which are then given a store that is already set up.
        Store.Initialize();
        SaveHandlers.Initialize(Store);
        CharacterSaveHandler.Initialize(Store);
    }

    public TestWorld Running { get; }

    public SaveLoadSystemBinaryFIle Store { get; }

    public DataFolder Files => Running.World.Data;

    public IEnumerable<string> Errors => Running.Logged.Where(entry => entry.Level == LogLevel.Error).Select(entry => entry.Text);

    /// <summary>
    /// Gives every field of a record, and of all below it, a value that no other has and no default is like. Lists, sets
    /// and dictionaries get two entries.
    /// </summary>
    public static T Fill<T>(T record)
    {
        var number = 1;
        // A class is filled in place, so callers may ignore the result. A struct is boxed, and
        // only the returned value is filled.
        return (T)Fill(typeof(T), record, ref number);
    }

    /// <summary>All that is stored in a record, for comparing two of them.</summary>
    public static string Describe(object? value) => value switch
    {
        null => "null",
        string or DateTime or Enum => value.ToString()!,
        _ when value.GetType().IsPrimitive => value.ToString()!,
        IDictionary map => string.Join(", ", map.Keys.Cast<object>().Select(key => $"{key}: {Describe(map[key])}")),
        IEnumerable list => $"[{string.Join(", ", list.Cast<object?>().Select(Describe))}]",
        _ => $"{{ {string.Join(", ", FieldsOf(value.GetType()).Select(field => $"{field.Name} = {Describe(field.GetValue(value))}"))} }}",
    };

    public void Dispose()
    {
        GameStatics.Reset();
        Running.Dispose();
    }

    private static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);

    private static object Fill(Type type, object? record, ref int number)
    {
        number++;

        // Comes before the primitives, whose conversion would turn each number into true and so
        // leave a field that is already true unchanged.
        if (type == typeof(bool))
            return !(record as bool? ?? false);
        if (type == typeof(string))
            return $"Grüße {number}";
        if (type == typeof(DateTime))
            return new DateTime(2026, 7, 1, 8, 0, 0, DateTimeKind.Local).AddMinutes(number);
        if (type.IsEnum)
            return Enum.ToObject(type, 1);
        if (type.IsPrimitive)
            return Convert.ChangeType(number, type);

        // A generic type is taken for a collection with an Add method. The counter moves on
        // between entries, so numbers and texts used as keys don't collide in a dictionary.
        if (type.IsGenericType)
        {
            dynamic collection = Activator.CreateInstance(type)!;
            var entries = type.GetGenericArguments();

            for (var i = 0; i < 2; i++)
            {
                dynamic first = Fill(entries[0], null, ref number);

                if (entries.Length == 1)
                    collection.Add(first);
                else
                    collection.Add(first, (dynamic)Fill(entries[1], null, ref number));
            }

            return collection;
        }

        record ??= System.Runtime.CompilerServices.RuntimeHelpers.GetUninitializedObject(type);

        // Each result is stored back, because GetValue hands out a boxed copy of a struct. A type
        // that contains itself would never end.
        foreach (var field in FieldsOf(type))
            field.SetValue(record, Fill(field.FieldType, field.GetValue(record), ref number));

        return record;
    }
}
