/*
 * Turns a node into a value of a wanted type, going down into lists, dictionaries and plain
 * objects. Read picks the way by type, and ReadMembers fills an object through Set, which calls
 * Read again for each member. A failure is reported where it is found and comes back as
 * Unreadable, which Set, ReadList and ReadDictionary skip, so that one mistake doesn't stop the
 * rest from being read. Whoever calls Read must tell Unreadable from null, which is a proper
 * value.
 */
using System.Collections;

namespace Engine;

/// <summary>Turns a value of a content file into what a member of some type can hold, or reports why it can't.</summary>
internal sealed class ValueReader(World world, Content content, ReferenceReader references)
{
    /// <summary>Stands for a value that was reported and must not be set.</summary>
    public static readonly object Unreadable = new();

    /// <summary>
    /// Reads a value. A plain object that is there already keeps what the file doesn't mention; everything else is
    /// replaced.
    /// </summary>
    public object? Read(ContentNode node, Type type, Scope scope, object? current = null)
    {
        // Must come before the next step, which strips the nullable wrapper and with it the
        // knowledge that null is allowed.
        if (node.IsNull)
            return type.IsValueType && Nullable.GetUnderlyingType(type) is null ? Refuse(node, $"a {type.Name} can't be null.") : null;

        type = Nullable.GetUnderlyingType(type) ?? type;

        if (type == typeof(LayerMask))
            return ReadMask(node);

        if (type == typeof(WiredAction))
            return content.Actions.Read(node, scope);

        // An interface with anything but a text goes on to the steps below, where ReadPlain can
        // build an object from a class name. For other reference types the same node is refused by
        // ReferenceReader.
        if (ReferenceReader.IsReference(type) && (node.IsText || !type.IsInterface))
            return references.Read(node, type, scope);

        if (SimpleValues.Read(node, type, out var problem) is { } simple)
            return simple;

        // An empty problem only means that the type isn't simple, so the search for a way to read
        // it goes on.
        if (problem.Length > 0)
            return Refuse(node, problem);

        if (ElementOf(type) is { } element)
            return ReadList(node, type, element, scope);

        // Only a type that is generic itself will do, because ReadDictionary takes the types of
        // keys and values from its arguments.
        return type.IsGenericType && type.IsAssignableTo(typeof(IDictionary)) ? ReadDictionary(node, type, scope) : ReadPlain(node, type, scope, current);
    }

    /// <summary>Sets the members that an object of a content file names.</summary>
    public void ReadMembers(ContentNode node, object owner, Scope scope)
    {
        var type = AuthoredType.Of(owner.GetType());

        // A text alone sets the main value, if the type has one.
        if (node.IsText && type.MainValue is { } main)
        {
            Set(main, node, owner, scope);
            return;
        }

        // An object that is nothing but a list may be written as one.
        if (node.IsList && type.Members is [var only] && ElementOf(only.Type) is not null)
        {
            // The whole list goes to the one member. By order, as below, its first item would be
            // taken for that member.
            Set(only, node, owner, scope);
            return;
        }

        // Each entry is judged by itself: a third item for a type with two members is reported,
        // and the first two are still set.
        for (var i = 0; i < node.Items.Count; i++)
        {
            var value = node.Items[i];

            // A list names the members by their order, as in [0.5, 2] for a range.
            if (node.IsObject && type.Find(value.Key) is { } named)
                Set(named, value, owner, scope);
            else if (node.IsList && i < type.Members.Count)
                Set(type.Members[i], value, owner, scope);
            else
                content.Problems.Add(value, $"{owner.GetType().Name} has no such value.{Spelling.Suggest(value.Key, type.Members.Select(member => member.Key))}");
        }
    }

    /// <summary>What a list holds; nothing if the type isn't one.</summary>
    public static Type? ElementOf(Type type) => type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.IsAssignableFrom(typeof(List<>).MakeGenericType(type.GenericTypeArguments[0])) ? type.GenericTypeArguments[0]
        : null;

    private void Set(AuthoredMember member, ContentNode node, object owner, Scope scope)
    {
        // Looks at the sign in the text, so -0 is refused as well. Numbers inside a list or vector
        // aren't checked here.
        if (node.IsNumber && node.Text[0] == '-' && member.IsNotBelow0)
        {
            content.Problems.Add(node, "can't be below 0.");
            return;
        }

        // Passing the present value lets a nested object keep what the file doesn't mention.
        var value = Read(node, member.Type, scope, member.Get(owner));

        if (value == Unreadable)
            return;

        try
        {
            member.Set(owner, value);
        }
        catch (Exception exception)
        {
            // An inner exception is preferred because it holds the real reason if the setter's own
            // exception came wrapped.
            content.Problems.Add(node, (exception.InnerException ?? exception).Message);
        }
    }

    /// <summary>
    /// Takes one name or a list of them. A single unknown name refuses the whole mask, unlike
    /// ReadList, which drops only the item. An empty list gives no layers.
    /// </summary>
    private object ReadMask(ContentNode node)
    {
        var mask = LayerMask.None;

        foreach (var name in node.IsList ? node.Items : [node])
        {
            if (!name.IsText || world.Layers.Find(name.Text) is not { } layer)
                return Refuse(name, $"there is no layer {name.Describe()}.{Spelling.Suggest(name.Text, world.Layers.Names)}");

            mask |= LayerMask.Of(layer);
        }

        return mask;
    }

    private object ReadList(ContentNode node, Type type, Type element, Scope scope)
    {
        if (!node.IsList)
            return Refuse(node, $"expected a list, found {node.Describe()}.");

        // Items that can't be read are left out and the later ones move up, so three items with
        // one mistake make a list of two. They are gathered first because an array needs its
        // length when it is created.
        var items = node.Items.Select(item => Read(item, element, scope)).Where(item => item != Unreadable).ToList();
        // A List fits every type that isn't an array here, since ElementOf accepts only those to
        // which one can be assigned.
        var list = type.IsArray ? Array.CreateInstance(element, items.Count) : (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;

        for (var i = 0; i < items.Count; i++)
        {
            if (list is Array array)
                array.SetValue(items[i], i);
            else
                list.Add(items[i]);
        }

        return list;
    }

    private object ReadDictionary(ContentNode node, Type type, Scope scope)
    {
        if (!node.IsObject)
            return Refuse(node, $"expected names with values, found {node.Describe()}.");

        var entries = (IDictionary)Activator.CreateInstance(type)!;
        var (keyType, valueType) = (type.GenericTypeArguments[0], type.GenericTypeArguments[1]);

        foreach (var item in node.Items)
        {
            // The key is made into a node so that it is read by the same rules as a value.
            var key = Read(item.KeyNode(keyType.IsPrimitive), keyType, scope);
            var value = Read(item, valueType, scope);

            // A null key is left out, as a dictionary can't hold one. If two keys read alike, the
            // later entry wins.
            if (key != Unreadable && value != Unreadable && key is not null)
                entries[key] = value;
        }

        return entries;
    }

    private object ReadPlain(ContentNode node, Type type, Scope scope, object? current)
    {
        // A single key with a capital letter names a class.
        if (node is { IsObject: true, Items: [{ NamesClass: true } tagged] })
        {
            // The class must fit the wanted type. From here on the value under the key is read as
            // that class, and the key itself is done with.
            if (content.Classes.Find(tagged.Key, type, out var problem) is not { } chosen)
                return Refuse(tagged, problem);

            (node, type) = (tagged, chosen);
        }
        else if (current is not null && !type.IsValueType)
        {
            // What is there already may be of a subclass, with more values.
            type = current.GetType();
        }

        // Also true of interfaces. It is reached when the file names no class and no present value
        // supplies one.
        if (type.IsAbstract)
            return Refuse(node, $"say which {type.Name}, as in {{ \"{content.Classes.NamesOf(type).FirstOrDefault("Name")}\": {{ }} }}.");

        if (!node.IsObject && !node.IsList && !(node.IsText && AuthoredType.Of(type).MainValue is not null))
            return Refuse(node, $"expected the values of a {type.Name}, found {node.Describe()}.");

        // Must be worked out before ReadMembers, which may change the very box that current refers
        // to. Only a struct that is missing or still at its default counts as new.
        var isNew = type.IsValueType && (current is null || current.Equals(Activator.CreateInstance(type)));
        // What is there already is changed in place if it is of the right class. A struct is
        // changed only in its box, which is why the result is returned for Set to store.
        var plain = current?.GetType() == type ? current : AuthoredType.Of(type).Create();
        content.Problems.Remember(plain, node);
        ReadMembers(node, plain, scope);

        if (isNew)
            ReportLeftOut(node, type);

        return plain;
    }

    private void ReportLeftOut(ContentNode node, Type type)
    {
        var members = AuthoredType.Of(type).Members;

        for (var i = 0; i < members.Count; i++)
        {
            // In a list a member is missing if its position lies past the end: [0.5] for two
            // needed members reports the second. In an object it is missing if its key is.
            if (members[i].IsNeeded && (node.IsList ? i >= node.Items.Count : node[members[i].Key] is null))
                content.Problems.Add(node, $"{members[i].Key} is left out.");
        }
    }

    private object Refuse(ContentNode node, string problem)
    {
        content.Problems.Add(node, problem);
        return Unreadable;
    }
}
