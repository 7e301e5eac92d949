using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// The clips of a .glb file below content/moves. Beside it stands a text file of the same name, ending in
/// .calls.json, that says which clips loop and when they call which method:
/// <code>{ "walk": { "loops": true, "calls": ["0.2 Step?", "0.6 Step?"] } }</code>
/// Times are seconds. A question mark allows figures without such a method.
/// </summary>
public sealed class ClipSet : Asset
{
    private readonly Dictionary<string, AnimationClip> _clips;

    internal ClipSet(IEnumerable<AnimationClip> clips) => _clips = clips.ToDictionary(clip => clip.Name);

    public bool TryGet(string name, [NotNullWhen(true)] out AnimationClip? clip) => _clips.TryGetValue(name, out clip);
}
