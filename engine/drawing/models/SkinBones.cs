/*
 * Turns a glTF skin into a Skeleton whose parents precede their children, and keeps two maps into
 * it. Read does the work and fills the private node map before it hands the object out. Afterwards
 * Order translates the joint numbers of vertices, while Contains and IndexAbove answer for scene
 * nodes.
 */
using System.Numerics;
using SharpGLTF.Schema2;

namespace Engine;

/// <summary>The bones of a skin, sorted so that parents come first.</summary>
internal sealed class SkinBones
{
    private readonly Dictionary<Node, int> _bones = [];

    /// <summary>The bone for each number that the file's vertices use.</summary>
    public int[] Order { get; private init; } = [0];

    public Skeleton? Skeleton { get; private init; }

    public static SkinBones Read(Skin? skin)
    {
        if (skin is null)
            return new SkinBones();

        var joints = Enumerable.Range(0, skin.JointsCount).Select(i => skin.GetJoint(i).Joint).ToList();
        // A skin may list its joints in any order, but Skeleton multiplies by the parent's
        // finished matrix, so ancestors are sorted ahead.
        var sorted = joints.OrderBy(Depth).ToList();
        var bones = new List<Bone>();

        foreach (var joint in sorted)
        {
            var parent = sorted.IndexOf(FindAbove(joint, sorted)!);
            // Taken from world matrices, so that nodes between two joints that aren't joints
            // themselves are folded into the pose.
            var pose = parent < 0 ? joint.WorldMatrix : joint.WorldMatrix * Inverse(sorted[parent].WorldMatrix);
            Matrix4x4.Decompose(GltfSpace.ToWorld(pose), out var scale, out var rotation, out var position);
            bones.Add(new Bone(joint.Name, parent, position, rotation, scale));
        }

        // Joints [hand, arm] are sorted to [arm, hand], which gives the Order [1, 0].
        var read = new SkinBones { Order = [.. joints.Select(joint => sorted.IndexOf(joint))], Skeleton = new Skeleton(bones) };

        for (var i = 0; i < sorted.Count; i++)
            read._bones.Add(sorted[i], i);

        return read;
    }

    public bool Contains(Node node) => _bones.ContainsKey(node);

    /// <summary>The bone that carries a node, or -1.</summary>
    public int IndexAbove(Node node) => FindAbove(node, _bones.Keys) is { } bone ? _bones[bone] : -1;

    private static Node? FindAbove(Node node, ICollection<Node> bones)
    {
        // Begins above the node, so a bone isn't found as its own parent.
        var above = node.VisualParent;

        while (above is not null && !bones.Contains(above))
            above = above.VisualParent;

        return above;
    }

    private static int Depth(Node node) => node.VisualParent is null ? 0 : Depth(node.VisualParent) + 1;

    private static Matrix4x4 Inverse(Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;
}
