/*
 * Turns a controller's JSON into an AnimatorController, stopping with a ContentException at the
 * first mistake it detects. Read is the way in: it opens the file and the neighbour named by
 * "like", builds the parameters, then reads layer by layer, from states and their motions to
 * transitions. One reader serves the whole controller, because its lists of clips and calls grow
 * while the layers are read and number what the plans refer to. Parameters and clip sets must
 * therefore be there before the first layer, and the controller is made last.
 */
using System.Numerics;

namespace Engine;

/// <summary>Reads the text of an <see cref="AnimatorController"/>; content/animators/README.md explains it.</summary>
internal sealed class ControllerReader
{
    /// <summary>
    /// A clip's index here is its PlannedClip.Number, so entries are only appended, never moved.
    /// </summary>
    private readonly List<PlannedClip> _clips = [];
    /// <summary>
    /// One entry per method; the index is the number that PlannedClip.Calls carries.
    /// </summary>
    private readonly List<ClipCall> _calls = [];
    private readonly List<ClipSet> _sets = [];
    private readonly ParameterList _parameters;

    private ControllerReader(ContentNode? clips, ParameterList parameters, Func<string, ClipSet> findClips)
    {
        _parameters = parameters;

        foreach (var set in clips?.Items ?? [])
            _sets.Add(findClips(set.Text));
    }

    public static AnimatorController Read(string file, Func<string, ClipSet> findClips)
    {
        var own = ContentReader.ReadFile(file, Path.GetFileName(file));
        CheckKeys(own, "like", "clips", "numbers", "flags", "triggers", "signals", "soften", "layers");

        // What the file itself leaves out, it takes from the one it is like.
        var model = own["like"] is { } like ? ReadNeighbour(file, like) : own;
        // A key is taken whole from one file or the other: a file with its own "clips" gets none
        // of the model's.
        var reader = new ControllerReader(own["clips"] ?? model["clips"], new ParameterList(own, model), findClips);
        // ToArray makes the lazy Select run here, so that all clips and calls are collected before
        // the controller is constructed.
        var layers = Several(own["layers"] ?? Get(model, "layers")).Select(reader.ReadLayer).ToArray();
        return new AnimatorController(reader._parameters, reader._clips, reader._calls, layers, Number(own, "soften", Number(model, "soften", 0)));
    }

    private static ContentNode ReadNeighbour(string file, ContentNode like)
    {
        var neighbour = Path.Combine(Path.GetDirectoryName(file)!, like.Text + ".json");
        return File.Exists(neighbour)
            ? ContentReader.ReadFile(neighbour, Path.GetFileName(neighbour))
            : throw new ContentException($"{like}: there is no {like.Text}.json beside this file.");
    }

    private LayerPlan ReadLayer(ContentNode node)
    {
        CheckKeys(node, "weight", "settle", "bones", "states", "any");
        var states = Several(Get(node, "states"));
        var plans = states.Select(ReadState).ToArray();

        // Transitions store the index of their target, so every state has to exist first; this
        // second pass lets state 0 lead to state 2.
        for (var i = 0; i < plans.Length; i++)
            plans[i].Next = ReadTransitions(states[i]["next"], plans);

        return new LayerPlan(
            node.Key,
            Number(node, "weight", node.Parent!.Items[0] == node ? 1 : 0),
            Number(node, "settle", 0),
            [.. node["bones"]?.Items.Select(bone => bone.Text) ?? []],
            plans,
            ReadTransitions(node["any"], plans));
    }

    private StatePlan ReadState(ContentNode node)
    {
        CheckKeys(node, "clip", "blend", "speed", "pacedBy", "travels", "next");
        // With both keys given, "blend" wins and "clip" is not read.
        var motion = node["blend"] is { } blend ? ReadBlend(blend) : ReadSingle(Get(node, "clip"));
        var pace = node["pacedBy"] is { } parameter ? _parameters.Find(parameter.Text, parameter) : -1;
        return new StatePlan(node.Key, motion, Number(node, "speed", 1), pace, node["travels"]?.IsTrue ?? false);
    }

    /// <summary>
    /// With -1 as its first parameter, Motion.Weigh gives the only clip the whole share and never
    /// looks at its place.
    /// </summary>
    private Motion ReadSingle(ContentNode clip) => new([FindClip(clip, clip.Text)], [Vector2.Zero], -1, -1);

    private Motion ReadBlend(ContentNode node)
    {
        CheckKeys(node, "by", "clips");
        var by = Get(node, "by");
        var axes = by.IsList ? by.Items : [by];
        var clips = Get(node, "clips").Items;

        if (axes.Count is 0 or > 2)
            throw new ContentException($"{by}: a blend goes by one or two parameters.");

        // Motion.LengthOf reserves room for exactly MostClips shares, so a longer list would
        // overrun it.
        if (clips.Count is 0 or > Motion.MostClips)
            throw new ContentException($"{node}: a blend has 1 to {Motion.MostClips} clips.");

        return new Motion(
            [.. clips.Select(clip => FindClip(clip, clip.Key))],
            [.. clips.Select(clip => ReadPlace(clip, axes.Count))],
            _parameters.Find(axes[0].Text, axes[0]),
            axes.Count == 2 ? _parameters.Find(axes[1].Text, axes[1]) : -1);
    }

    private static Vector2 ReadPlace(ContentNode node, int axes)
    {
        float?[] place = node.IsList ? [.. node.Items.Select(item => item.AsNumber())] : [node.AsNumber()];

        if (place.Length != axes || place.Contains(null))
            throw new ContentException($"{node}: the clip's place is {(axes == 1 ? "a number" : "a list of two numbers")}, not {node.Describe()}.");

        // On a line Y stays 0, as in Motion.Weigh: a clip at 1.5 lies at (1.5, 0).
        return new Vector2(place[0]!.Value, axes == 2 ? place[1]!.Value : 0);
    }

    private Transition[] ReadTransitions(ContentNode? list, StatePlan[] states) =>
        [.. (list?.Items ?? []).Select(node => ReadTransition(node, states))];

    private Transition ReadTransition(ContentNode node, StatePlan[] states)
    {
        CheckKeys(node, "to", "when", "at", "fade", "from", "again");
        var to = Get(node, "to");
        var target = Array.FindIndex(states, state => state.Name == to.Text);

        if (target < 0)
            throw new ContentException($"{to}: this layer has no state \"{to.Text}\".");

        // An empty condition list always holds, so with neither key the transition would be taken
        // at once.
        if (node["when"] is null && node["at"] is null)
            throw new ContentException($"{node}: say \"when\" to go, or \"at\" which share of the clip.");

        return new Transition(
            target,
            node["when"] is { } when ? Condition.ReadAll(when, _parameters) : [],
            node["at"]?.AsNumber(),
            Number(node, "fade", 0.1f),
            Number(node, "from", 0),
            node["again"]?.IsTrue ?? false);
    }

    private PlannedClip FindClip(ContentNode askedBy, string name)
    {
        // States that use the same clip share one entry and number.
        if (_clips.Find(clip => clip.Clip.Name == name) is { } known)
            return known;

        // Sets are searched in the order listed, and the first that has the name wins.
        foreach (var set in _sets)
        {
            if (!set.TryGet(name, out var clip))
                continue;

            // The count before adding is the index that the clip is about to get.
            var planned = new PlannedClip(clip, _clips.Count, [.. clip.Calls.Select(call => (call.At, NumberOf(call)))]);
            _clips.Add(planned);
            return planned;
        }

        throw new ContentException($"{askedBy}: there is no clip \"{name}\" in {string.Join(" or ", _sets.Select(set => set.Name))}.");
    }

    private int NumberOf(ClipCall call)
    {
        var number = _calls.FindIndex(known => known.Method == call.Method);

        if (number < 0)
        {
            _calls.Add(call);
            return _calls.Count - 1;
        }

        // A call stays optional only if every clip that makes it says so: optional in one and
        // required in another gives required. The number doesn't change, so clips planned earlier
        // stay right.
        _calls[number] = call with { IsOptional = call.IsOptional && _calls[number].IsOptional };
        return number;
    }

    private static ContentNode Get(ContentNode node, string key) =>
        node[key] ?? throw new ContentException($"{node}: \"{key}\" is missing.");

    private static IReadOnlyList<ContentNode> Several(ContentNode node) =>
        node.IsObject && node.Items.Count > 0 ? node.Items : throw new ContentException($"{node}: name at least one.");

    /// <summary>
    /// Only a missing key gives the fallback; a value that is no number throws.
    /// </summary>
    private static float Number(ContentNode node, string key, float otherwise) => node[key] is not { } value
        ? otherwise
        : value.AsNumber() ?? throw new ContentException($"{value}: {value.Describe()} is no number.");

    /// <summary>
    /// Makes a misspelt key an error instead of a setting silently left at its default.
    /// </summary>
    private static void CheckKeys(ContentNode node, params ReadOnlySpan<string> known)
    {
        foreach (var item in node.Items)
        {
            if (!known.Contains(item.Key))
                throw new ContentException($"{item}: nobody knows \"{item.Key}\" here. Known are {string.Join(", ", known.ToArray())}.");
        }
    }
}
