using System.Reflection;

namespace Engine;

/// <summary>
/// Something that an author has an object do: call a method or set a property, with at most one value. Content files
/// write { "on": "Gate", "do": "SetActive", "with": false }. Where several components know the word, the class goes
/// first, as in "Animator.Play".
/// </summary>
public sealed class WiredAction
{
    // Nothing but the copier needs a constructor without arguments.
    private WiredAction() { }

    internal WiredAction(object on, MethodInfo method, object? with)
    {
        On = on;
        Method = method;
        With = with;
    }

    /// <summary>The object, transform or component that acts.</summary>
    [Authored]
    public object On { get; private set; } = null!;

    [Authored]
    public object? With { get; private set; }

    [Authored]
    private MethodInfo Method { get; set; } = null!;

    public void Run()
    {
        var values = Array.ConvertAll(Method.GetParameters(), parameter => parameter.Position == 0 ? With : parameter.DefaultValue);
        Method.Invoke(On, BindingFlags.DoNotWrapExceptions, null, values, null);
    }

    public override string ToString() => $"{On} does {Method.Name}";
}
