/*
 * Binds the method names that a controller's clips call to the components beside the animator, and
 * later invokes them by number. The lookup happens once, in the constructor, so components added
 * afterwards are not found by an existing list.
 */
using System.Reflection;

namespace Engine;

/// <summary>The methods of one figure's components that its clips call, looked up once.</summary>
internal sealed class CallList
{
    private readonly Animator _animator;
    private readonly IReadOnlyList<ClipCall> _wanted;
    /// <summary>
    /// Runs parallel to _wanted: a call's number is its index in both, and null marks a method that
    /// was not found.
    /// </summary>
    private readonly Action?[] _methods;

    public CallList(Animator animator)
    {
        _animator = animator;
        _wanted = animator.Controller?.Calls ?? [];
        _methods = [.. _wanted.Select(call => Find(call.Method))];
    }

    public IEnumerable<string> Missing => _wanted
        .Where((call, i) => _methods[i] is null && !call.IsOptional)
        .Select(call => $"Clips of {_animator.Controller!.Name} call {call.Method}, but no component beside the animator has such a public method.");

    /// <summary>Looks up the methods and logs those that are missing.</summary>
    public static CallList Prepare(Animator animator)
    {
        var calls = new CallList(animator);

        foreach (var mistake in calls.Missing)
            animator.World.Log.Error($"{animator}: {mistake}");

        return calls;
    }

    public void Make(int method)
    {
        try
        {
            _methods[method]?.Invoke();
        }
        catch (Exception exception)
        {
            // Logged and not passed on, so the figure's remaining calls and its pose still follow.
            _animator.World.Log.Error(exception, $"{_animator.Object.Path}, called {_wanted[method].Method} by its clip");
        }
    }

    private Action? Find(string name)
    {
        foreach (var component in _animator.Object.Components)
        {
            // The empty list admits only methods without parameters. One that returns a value is
            // passed over, and the search goes on; the first fitting component wins.
            var method = component.GetType().GetMethod(name, BindingFlags.Instance | BindingFlags.Public, []);

            if (method is not null && method.ReturnType == typeof(void))
                return method.CreateDelegate<Action>(component);
        }

        return null;
    }
}
