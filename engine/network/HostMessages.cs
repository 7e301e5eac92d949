using System.Reflection;

namespace Engine;

/// <summary>
/// Brings messages of the program that hosts the game (a store, a launcher, an advert) to objects, which it knows by their
/// names. They arrive on the main thread, wherever they come from.
/// </summary>
public sealed class HostMessages(World world)
{
    /// <summary>Calls a public method that takes one text, on the first component of the object that has it.</summary>
    public void Send(string receiver, string method, string text) => world.MainThread.Post(() => Deliver(receiver, method, text));

    private void Deliver(string receiver, string method, string text)
    {
        var components = new List<Component>();
        world.Objects.FindAll(components, includeInactive: true);

        foreach (var component in components.Where(component => component.Object.Name == receiver))
        {
            if (component.GetType().GetMethod(method, BindingFlags.Instance | BindingFlags.Public, [typeof(string)]) is not { } found)
                continue;

            found.Invoke(component, BindingFlags.DoNotWrapExceptions, null, [text], null);
            return;
        }

        world.Log.Warning($"The host calls {method} on \"{receiver}\", but no component there has such a method.");
    }
}
