/*
 * Builds a SceneObject with its transform, components and children by laying template files and a
 * node's own lines over one another. Read and ReadRow collect the layers through Layers, Build
 * makes the object and hangs it below its parent, and Apply sends each key of a layer to the
 * transform, the children or the components. Children come back through ReadEntry, so building is
 * recursive. The values of rects and components aren't read here but handed to content.FillLater,
 * together with the scope in which their references are to be found. Mistakes go to
 * content.Problems and reading goes on with what is left.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Builds sleeping objects from scene and template files. Where an object is built on a template, the template's lines
/// are read first, and the object's own lines change what they have made.
/// </summary>
internal sealed class ObjectReader(World world, Content content)
{
    /// <summary>
    /// Serves only the spelling suggestions in ReadComponents. What is understood is decided by the
    /// switch in Apply, so a new key belongs in both.
    /// </summary>
    private static readonly string[] OwnKeys = ["name", "template", "at", "turn", "scale", "rect", "row", "layer", "active", "children"];

    /// <summary>
    /// The layers being applied right now, across nested builds, with the innermost on top. Layers
    /// searches it to notice a template that contains itself somewhere among its children.
    /// </summary>
    private readonly Stack<ContentNode> _open = new();

    /// <summary>Builds what one entry of a list stands for: an object, or a whole row of them.</summary>
    public IEnumerable<SceneObject> ReadEntry(ContentNode node, Transform? parent, SceneObject? boundary, NameIndex names)
    {
        if (node.IsObject)
            return node["row"] is { } row ? ReadRow(node, Read<ObjectRow>(row), parent, boundary, names) : [Read(node, "Object", parent, boundary, names)];

        content.Problems.Add(node, $"expected an object such as {{ \"name\": \"Lamp\" }}, found {node.Describe()}.");
        return [];
    }

    /// <summary>Builds an object and everything below it.</summary>
    /// <param name="boundary">The tree in which its lines may refer to others; nothing for the whole scene.</param>
    public SceneObject Read(ContentNode node, string defaultName, Transform? parent, SceneObject? boundary, NameIndex names)
    {
        // The layers run from the oldest template to the node itself, so the last name wins: a
        // node without a name on a template called "Lamp" becomes "Lamp", and one that says
        // "Porch" becomes "Porch".
        var layers = Layers(node, node["template"]);
        var name = layers.Select(layer => layer["name"]?.Text).LastOrDefault(text => text is not null) ?? defaultName;
        return Build(node, layers, name, parent, boundary, names);
    }

    private SceneObject Build(ContentNode node, List<ContentNode> layers, string name, Transform? parent, SceneObject? boundary, NameIndex names)
    {
        // The transform is handed to the constructor, so all layers must be searched for a "rect"
        // before the first of them is applied.
        var isRect = parent is UiRect || layers.Exists(layer => layer["rect"] is not null);
        var made = new SceneObject(world, name, isRect ? new UiRect() : null);
        // Parent and index entry come before the layers, because children and references met while
        // applying them look upwards from this object.
        made.Transform.Hang(parent);
        names.Add(made);

        foreach (var layer in layers)
        {
            _open.Push(layer);
            // A template's lines may refer only to what lies within the object being built, while
            // the node's own lines keep the boundary of the place where they were written.
            Apply(layer, new Scope(made, layer == node ? boundary : made, names));
            _open.Pop();
        }

        return made;
    }

    /// <summary>
    /// Gives back a finished list instead of yielding, because ReadChild ignores the result and the
    /// members must be built all the same.
    /// </summary>
    private List<SceneObject> ReadRow(ContentNode node, ObjectRow row, Transform? parent, SceneObject? boundary, NameIndex names)
    {
        var members = new List<SceneObject>();

        // A row from 5 to 3 has a Count of -1. It is reported, and the loop below doesn't run.
        if (row.Count < 1)
            content.Problems.Add(node["row"]!, "the last number comes before the first.");

        for (var place = 0; place < row.Count; place++)
        {
            // A list of templates takes turns.
            var template = node["template"] is { IsList: true, Items: { Count: > 0 } turns } ? turns[place % turns.Count] : node["template"];
            // The number follows the row's First: "Post" from 3 gives "Post 3", "Post 4" and so
            // on. Only the node's own name counts here, not one from a template.
            var member = Build(node, Layers(node, template), $"{node["name"]?.Text ?? "Object"} {row.First + place}", parent, boundary, names);
            // Must follow Build, because it adds to the position and angles that the layers have
            // set. Done earlier, an "at" line would overwrite the place in the row.
            row.Arrange(member.Transform, place);
            members.Add(member);
        }

        return members;
    }

    /// <summary>The templates that an object is built on, the oldest first, and at last its own lines.</summary>
    private List<ContentNode> Layers(ContentNode node, ContentNode? template)
    {
        var layers = new List<ContentNode> { node };

        // Each file found goes to the front, so layers[0] is the one whose template comes next:
        // [node], then [Lamp, node], then [Post, Lamp, node]. A break keeps the layers found so
        // far, and the object is built from those.
        for (; template is not null; template = layers[0]["template"])
        {
            if (world.Templates.Read(template.Text, out var problem) is not { } file)
            {
                // A damaged file has been reported itself.
                if (problem.Length > 0)
                    content.Problems.AddCause(template, problem);

                break;
            }

            // The first test catches a chain of templates that leads back to itself, the second a
            // child within a template that is built on that same template. Either would go on
            // without end.
            if (layers.Contains(file) || _open.Contains(file))
            {
                content.Problems.Add(template, $"{template.Text} is built on itself.");
                break;
            }

            layers.Insert(0, file);
        }

        return layers;
    }

    private void Apply(ContentNode node, Scope scope)
    {
        var made = scope.Asker!;
        // A copy from before this node adds children of its own. ReadChild changes only what lies
        // in these, so two new entries with the same name become two objects.
        var inherited = made.Transform.Children.ToArray();

        foreach (var item in node.Items)
        {
            switch (item.Key)
            {
                // Building deals with these itself, in Read, ReadRow and Layers. Without this case
                // they would end up in ReadComponents.
                case "name" or "template" or "row":
                    break;
                case "at":
                    // Two numbers are a place on the ground: [3, 5] becomes (3, 0, 5).
                    made.Transform.LocalPosition = SimpleValues.Numbers(item, 2) is [var x, var z] ? new Vector3(x, 0, z) : Read<Vector3>(item);
                    break;
                case "turn":
                    // A single number turns about the vertical axis: 90 becomes (0, 90, 0).
                    made.Transform.LocalAngles = item.AsNumber() is { } yaw ? new Vector3(0, yaw, 0) : Read<Vector3>(item);
                    break;
                case "scale":
                    made.Transform.LocalScale = item.AsNumber() is { } scale ? new Vector3(scale) : Read<Vector3>(item);
                    break;
                case "rect":
                    content.FillLater(made.Transform, item, scope);
                    break;
                case "layer":
                    // Set later, so that it wins over what components choose for themselves.
                    content.Work.Add(ContentStep.Values, () => made.Layer = ReadLayer(item));
                    break;
                case "active":
                    made.SetActive(Read<bool>(item));
                    break;
                case "children":
                    foreach (var child in item.Items)
                        ReadChild(child, scope, inherited);
                    break;
                default:
                    ReadComponents(item, scope);
                    break;
            }
        }
    }

    /// <summary>Changes the child that a template has made under this name, or adds one.</summary>
    private void ReadChild(ContentNode node, Scope scope, Transform[] inherited)
    {
        var made = scope.Asker!;

        if (node["name"] is { } name && made.Find(name.Text) is { } known && Array.Exists(inherited, child => child.Holds(known.Transform)))
        {
            // The child has been built already, so no template can be laid beneath it any more.
            // Its other lines still apply.
            if (node["template"] is { } template)
                content.Problems.Add(template, $"{known} is there already. Give a new object another name.");

            Apply(node, scope with { Asker = known });
        }
        else
        {
            ReadEntry(node, made.Transform, scope.Boundary, scope.Names);
        }
    }

    /// <summary>
    /// Changes components that earlier layers have made, or adds new ones. A list stands for
    /// several components of one class.
    /// </summary>
    private void ReadComponents(ContentNode item, Scope scope)
    {
        if (!item.NamesClass)
        {
            content.Problems.Add(item, $"objects have no such value.{Spelling.Suggest(item.Key, OwnKeys)}");
            return;
        }

        if (content.Classes.Find(item.Key, typeof(Component), out var problem) is not { } type)
        {
            content.Problems.Add(item, problem);
            return;
        }

        if (!AuthoredType.Of(type).CanCreate)
        {
            content.Problems.Add(item, $"{type.Name} needs a constructor without parameters before content can use it.");
            return;
        }

        var made = scope.Asker!;
        // Compares exact types, so a subclass doesn't count, and is taken before anything is
        // added. If a template made one component and the list has three values, the first changes
        // that one and the other two add theirs.
        var known = made.Components.Where(component => component.GetType() == type).ToArray();
        var values = item.IsList ? item.Items : [item];

        for (var i = 0; i < values.Count; i++)
            content.FillLater(i < known.Length ? known[i] : Add(type, made, values[i]), values[i], scope);
    }

    /// <summary>
    /// Reports a UI component without a rectangle only where no object above has a UI component,
    /// which gives one report instead of one for each level. Without a parent the search yields
    /// null, so a root is reported too.
    /// </summary>
    private Component Add(Type type, SceneObject owner, ContentNode item)
    {
        var component = owner.Add((Component)AuthoredType.Of(type).Create());
        content.Finish(component, owner);

        // What hangs below such an object lacks a rectangle for the same reason.
        if (component is UiComponent && owner.Transform is not UiRect && owner.Transform.Parent?.Object.GetInParents<UiComponent>(includeInactive: true) is null)
            content.Problems.Add(item.Parent!, $"needs a \"rect\" for its {type.Name}, such as \"rect\": {{ }}.");

        return component;
    }

    private int ReadLayer(ContentNode node)
    {
        var mask = Read<LayerMask>(node);

        if (mask.Count > 1)
            content.Problems.Add(node, "an object has only one layer.");

        // The lowest set bit gives the layer: bits 1000 give 3. An empty mask gives the full width
        // of the bits, and the remainder brings that back into the range of layers.
        return BitOperations.TrailingZeroCount(mask.Bits) % Engine.Layers.Count;
    }

    /// <summary>
    /// Reads a value at once and without a scope, so it can't refer to objects. One that can't be
    /// read has been reported and counts as the default.
    /// </summary>
    private T Read<T>(ContentNode node) where T : struct =>
        content.Values.Read(node, typeof(T), Scope.Nowhere) is T value ? value : default;
}
