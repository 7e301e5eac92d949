using System.Numerics;

namespace Engine;

/// <summary>A corner of a model. It follows one bone; its colour holds the baked occlusion, and its alpha how much it glows.</summary>
public readonly record struct ModelVertex(Vector3 Position, uint Color, Vector3 Normal, int Bone);

/// <summary>The triangles of a model that wear the same material, and the vertices that only they use.</summary>
public readonly record struct ModelPart(int FirstVertex, int VertexCount, int FirstIndex, int IndexCount);

/// <summary>A named point of a model, such as a muzzle or a seat, in the space of its bone, or of the model without one (-1).</summary>
public sealed record ModelPoint(string Name, int Bone, Matrix4x4 Pose);

/// <summary>
/// A shape to draw, from a .glb file below content/models or built in code. Several renderers share it;
/// what makes one of them special (colours, flashes, bones) belongs to the <see cref="ModelRenderer"/>.
/// </summary>
public sealed class Model : Asset
{
    private const int FewestBonesOfFigure = 10;

    private ModelOutline? _outline;
    private ModelOutline? _roughOutline;

    public Model(ModelVertex[] vertices, int[] indices, Skeleton? skeleton = null, ModelPart[]? parts = null, ModelPoint[]? points = null)
    {
        Vertices = vertices;
        Indices = indices;
        Skeleton = skeleton;
        Parts = parts ?? [new ModelPart(0, vertices.Length, 0, indices.Length)];
        Points = points ?? [];
        Bounds = vertices.Aggregate(Bounds.Empty, static (bounds, vertex) => bounds.With(vertex.Position));
    }

    public ModelVertex[] Vertices { get; }

    /// <summary>Three for each triangle, counter-clockwise as seen on the screen.</summary>
    public int[] Indices { get; }

    /// <summary>The bones, or nothing for a stiff model.</summary>
    public Skeleton? Skeleton { get; }

    public IReadOnlyList<ModelPart> Parts { get; }

    public IReadOnlyList<ModelPoint> Points { get; }

    /// <summary>A flat sign on the ground: never lit, and its vertices' alpha is opacity.</summary>
    public bool IsMark { get; init; }

    /// <summary>Around the model in its rest pose.</summary>
    public Bounds Bounds { get; }

    internal bool IsFigure => Skeleton is { Bones.Count: >= FewestBonesOfFigure };

    /// <summary>What throws the shadow in place of a figure, or nothing for other models.</summary>
    internal ModelOutline? Outline => IsFigure ? _outline ??= ModelOutline.Of(this, isRough: false) : null;

    /// <summary>What throws the shadow in place of a figure that is seen from afar.</summary>
    internal ModelOutline? RoughOutline => IsFigure ? _roughOutline ??= ModelOutline.Of(this, isRough: true) : null;

    /// <summary>Wide and flat: it throws no shadow, and hides little of what stands on it.</summary>
    public bool IsGround => !IsMark && Bounds.Size.Y < 0.3f && Bounds.Size.X * Bounds.Size.Z > 40;

    public ModelPoint? FindPoint(string name)
    {
        foreach (var point in Points)
        {
            if (point.Name == name)
                return point;
        }

        return null;
    }
}
