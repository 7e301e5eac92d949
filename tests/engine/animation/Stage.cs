using System.Numerics;
using Engine;
using SharpGLTF.Schema2;
using Tests.Content;

namespace Tests.Animation;

/// <summary>
/// A content folder with a small figure's clips: "still" and "swing" last a second and loop, "strike" lasts half a second, "pose" no time at all.
/// Its bones are the hips and an arm 1 above them; the arm turns from 0 to 90 degrees about z in "strike".
/// </summary>
public sealed class Stage : IDisposable
{
    private readonly ContentFolder _content = new();

    public Stage(string controller, string calls = "{}", string template = "{}")
    {
        _content.With("animators/figure.json", controller).With("moves/moves.calls.json", calls).With("templates/figure.json", template);
        WriteClips().SaveGLB(Path.Combine(_content.Path, "moves/moves.glb"));
        World = _content.Open();
    }

    public TestWorld World { get; }

    public static ModelRenderer AddBody(SceneObject figure)
    {
        var skeleton = new Skeleton([
            new Bone("hips", -1, Vector3.UnitY, Quaternion.Identity, Vector3.One),
            new Bone("arm", 0, Vector3.UnitY, Quaternion.Identity, Vector3.One),
        ]);
        var renderer = figure.Add<ModelRenderer>();
        renderer.Model = new Model([default, default, default], [0, 1, 2], skeleton);
        return renderer;
    }

    public Animator AddFigure(params Component[] components)
    {
        var figure = new SceneObject(World.World, "Figure");
        var animator = figure.Add(new Animator { Controller = World.World.Assets.Get<AnimatorController>("figure") });
        AddBody(figure);

        foreach (var component in components)
            figure.Add(component);

        World.World.Objects.Place(figure);
        return animator;
    }

    public void Dispose()
    {
        World.Dispose();
        _content.Dispose();
    }

    private static ModelRoot WriteClips()
    {
        var root = ModelRoot.CreateModel();
        var hips = root.UseScene("moves").CreateNode("hips");
        var arm = hips.CreateNode("arm");
        AddClip(root, "still", arm, 1, 0, 0);
        AddClip(root, "swing", arm, 1, 90, 90);
        AddClip(root, "strike", arm, 0.5f, 0, 90);
        AddClip(root, "lift", hips, 1, 90, 90);
        AddClip(root, "pose", arm, 0, 90, 90);
        return root;
    }

    private static void AddClip(ModelRoot root, string name, Node bone, float seconds, float from, float to)
    {
        // Mirrored on the way in: glTF is right-handed.
        var keys = new Dictionary<float, Quaternion>
        {
            [0] = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -from * Angles.ToRadians),
            [seconds] = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -to * Angles.ToRadians),
        };
        root.CreateAnimation(name).CreateRotationChannel(bone, keys);
    }
}
