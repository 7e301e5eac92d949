using System.Collections;

namespace Engine;

/// <summary>Deals with what content leaves out: fills it if there is a rule for it, and otherwise reports what is needed.</summary>
internal sealed class GapFiller(Content content)
{
    /// <summary>Looks through an object and all plain objects that it holds, and has them check themselves afterwards.</summary>
    public void Fill(object owner, SceneObject? around) => Fill(owner, around, new ContentCheck(content.Problems, owner));

    /// <param name="report">Knows where the owner stands in content, even if only what is around it was written there.</param>
    private void Fill(object owner, SceneObject? around, ContentCheck report)
    {
        foreach (var member in AuthoredType.Of(owner.GetType()).Members)
        {
            if (member.IsNeeded && owner is not ValueType && content.Problems.LineOf(owner, member.Key) is null)
            {
                report.That(false, member.Key, "is left out.");
                continue;
            }

            if (member.IsComplete)
                continue;

            var value = member.Get(owner);

            if (value is null or ICollection { Count: 0 })
                value = FillGap(owner, member, value, around, report);

            FillInside(value, around, report, member.Key);

            if (value is ValueType)
                member.Set(owner, value);
        }

        if (owner is IChecked checking)
            content.Work.Add(ContentStep.Checks, () => checking.Check(report));
    }

    private void FillInside(object? value, SceneObject? around, ContentCheck report, string key)
    {
        if (value is null or Component or SceneObject or Transform
            || (value is ValueType ? AuthoredType.IsComplete(value.GetType()) : AuthoredType.IsShared(value.GetType())))
            return;

        if (value is IList list)
        {
            for (var i = 0; i < list.Count; i++)
                FillItem(list, i, around, report, key);
        }
        else if (value is IDictionary dictionary)
        {
            foreach (var item in dictionary.Values)
                FillInside(item, around, report, key);
        }
        else
        {
            Fill(value, around, report.Inside(value, key));
        }
    }

    private void FillItem(IList list, int place, SceneObject? around, ContentCheck report, string key)
    {
        var item = list[place];

        if (item is ValueType && !AuthoredType.IsComplete(item.GetType()))
        {
            // A copy, which has to go back. It doesn't know its lines either, so they are found by its place.
            FillInside(item, around, report, $"{key}.{place}");
            list[place] = item;
        }
        else
        {
            FillInside(item, around, report, key);
        }
    }

    private object? FillGap(object owner, AuthoredMember member, object? value, SceneObject? around, ContentCheck report)
    {
        // What an author has written counts, even if it is null or was reported as unreadable.
        var written = content.Problems.LineOf(owner, member.Key);

        if (around is not null && member.FillsItself && written is null)
            value = FindNear(around, member.Type);

        if (value is null && !member.IsOptional)
        {
            value = Empty(member.Type);

            if (value is null && written is null or { IsNull: true })
                report.That(false, member.Key, $"{owner.GetType().Name} needs a {member.Type.Name} here.");
        }

        if (value is not null)
            member.Set(owner, value);

        return value;
    }

    private static object? FindNear(SceneObject around, Type type)
    {
        var element = ValueReader.ElementOf(type);
        var all = new List<object>();
        FindParts(around, element ?? type, all, most: element is null ? 1 : int.MaxValue);

        if (element is null)
            return all.FirstOrDefault();

        var list = Array.CreateInstance(element, all.Count);
        ((ICollection)all).CopyTo(list, 0);
        return type.IsArray ? list : Activator.CreateInstance(typeof(List<>).MakeGenericType(element), list);
    }

    private static void FindParts(SceneObject root, Type type, List<object> found, int most)
    {
        for (var i = 0; i < root.Components.Count && found.Count < most; i++)
        {
            if (type.IsInstanceOfType(root.Components[i]))
                found.Add(root.Components[i]);
        }

        for (var i = 0; i < root.Transform.Children.Count && found.Count < most; i++)
            FindParts(root.Transform.Children[i].Object, type, found, most);
    }

    private static object? Empty(Type type)
    {
        if (type == typeof(string))
            return "";

        if (ValueReader.ElementOf(type) is { } element)
            return type.IsArray ? Array.CreateInstance(element, 0) : Activator.CreateInstance(typeof(List<>).MakeGenericType(element));

        return type.IsAbstract || ReferenceReader.IsReference(type) ? null : AuthoredType.Of(type).Create();
    }
}
