/*
 * Copies in two passes. Grow builds a bare twin for each object, transform and component of the
 * tree and notes the pairs in _twins; CopyMembers then fills in the authored members. Since the
 * twins exist before the first member is read, a reference to a part further down the tree
 * resolves too. _twins and _originals belong to one run, so a second copy must not start on the
 * same copier during it.
 */
using System.Collections;

namespace Engine;

/// <summary>
/// Copies trees of objects. References inside the tree point into the copy; assets and what lies outside stay shared;
/// plain objects are copied with everything they hold.
/// </summary>
internal sealed class TreeCopier(World world)
{
    /// <summary>
    /// Compares by identity, so that two objects that count as equal still get a twin each.
    /// </summary>
    private readonly Dictionary<object, object> _twins = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Transforms and components only: Grow sets up scene objects itself, and CopyPlain fills its
    /// copies at once.
    /// </summary>
    private readonly List<object> _originals = [];

    /// <summary>Makes a sleeping copy of the tree and returns its counterpart of one object or component.</summary>
    public object Copy(SceneObject root, object wanted)
    {
        try
        {
            Grow(root, null);

            foreach (var original in _originals)
                CopyMembers(original, _twins[original]);

            // Throws if the wanted object isn't part of the tree.
            return _twins[wanted];
        }
        finally
        {
            // Needed after a failure too: leftover pairs would make Add throw when the same tree
            // is copied again.
            _twins.Clear();
            _originals.Clear();
        }
    }

    private void Grow(SceneObject original, Transform? parent)
    {
        var transform = original.Transform;
        var newTransform = (Transform)AuthoredType.Of(transform.GetType()).Create();
        var copy = new SceneObject(world, original.Name, newTransform) { Layer = original.Layer };
        copy.SetActive(original.IsSwitchedOn);
        newTransform.CopyPose(transform);
        newTransform.Hang(parent);
        _twins.Add(original, copy);
        _twins.Add(transform, newTransform);
        _originals.Add(transform);

        foreach (var component in original.Components)
        {
            _twins.Add(component, copy.Add((Component)AuthoredType.Of(component.GetType()).Create()));
            _originals.Add(component);
        }

        foreach (var child in transform.ChildList)
            Grow(child.Object, newTransform);
    }

    private void CopyMembers(object original, object copy)
    {
        foreach (var member in AuthoredType.Of(original.GetType()).Members)
        {
            var value = member.Get(original);
            // The copy has the original's type, so one member list serves both.
            member.Set(copy, member.IsShared ? value : Copy(value));
        }
    }

    private object? Copy(object? value)
    {
        if (value is null or Asset or string)
            return value;

        // Has to come before the next test, which would share parts of the tree as if they lay
        // outside. It also gives two references to one plain object a single copy.
        if (_twins.TryGetValue(value, out var twin))
            return twin;

        if (value is Component or SceneObject or Transform)
            return value;

        var type = value.GetType();

        if (AuthoredType.IsShared(type))
            return value;

        return value is IEnumerable ? CopyCollection(value, type) : CopyPlain(value, type);
    }

    private object CopyPlain(object original, Type type)
    {
        // A boxed struct is a copy already, including its members that aren't authored.
        if (original is ValueType)
        {
            // Reads and writes the same box, replacing each member's value with its copy.
            CopyMembers(original, original);
            return original;
        }

        var copy = AuthoredType.Of(type).Create();
        // Noted before its members are copied, so that a circle such as A to B to A finds the twin
        // instead of recursing forever.
        _twins.Add(original, copy);
        CopyMembers(original, copy);
        return copy;
    }

    /// <summary>
    /// Collections aren't noted in _twins: two members that hold the same list get a list each.
    /// </summary>
    private object CopyCollection(object original, Type type)
    {
        switch (original)
        {
            // Comes first because arrays are ILists too, but can't be created without a length.
            case Array array:
                var elements = (Array)array.Clone();

                if (!AuthoredType.IsShared(type.GetElementType()!))
                {
                    for (var i = 0; i < elements.Length; i++)
                        elements.SetValue(Copy(elements.GetValue(i)), i);
                }

                return elements;

            case IDictionary entries:
                var dictionary = (IDictionary)Activator.CreateInstance(type)!;

                foreach (DictionaryEntry entry in entries)
                    dictionary.Add(Copy(entry.Key)!, Copy(entry.Value));

                return dictionary;

            case IList items:
                var list = (IList)Activator.CreateInstance(type)!;

                foreach (var item in items)
                    list.Add(Copy(item));

                return list;

            // A HashSet, for one, ends up here, being neither IList nor IDictionary.
            default:
                throw new NotSupportedException($"Can't copy a {type}. Keep authored collections in lists, arrays or dictionaries.");
        }
    }
}
