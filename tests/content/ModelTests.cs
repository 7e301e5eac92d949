/*
 * Holds the model files to rules that drawing and shooting rely on: a vertex budget for each kind,
 * coarse bodies that match their fine ones, and muzzles in the right place. Names lists the files
 * of a folder and Get loads each through the assets of a test world, so a new file is checked
 * without being named here.
 */
using System.Numerics;
using Engine;

namespace Tests.Content;

public sealed class ModelTests : IDisposable
{
    private readonly TestWorld _world = new();

    /// <summary>Slow machines draw whole crowds of these, so none may grow unnoticed.</summary>
    [Theory]
    [InlineData("figures", 450)]
    [InlineData("guns", 200)]
    [InlineData("tools", 320)]
    [InlineData("projectiles", 270)]
    [InlineData("resources", 300)]
    [InlineData("lootables", 520)]
    [InlineData("fences", 400)]
    [InlineData("vehicles", 600)]
    [InlineData("places", 600)]
    [InlineData("turrets", 900)]
    public void Models_keep_to_the_budget_of_their_kind(string folder, int mostVertices)
    {
        var models = All(folder);

        // Assert.All passes on an empty list, so an empty folder has to be caught first.
        Assert.NotEmpty(models);
        Assert.All(models, model => Assert.InRange(model.Vertices.Length, 1, mostVertices));
    }

    /// <summary>A body's fine and coarse models take turns in full view.</summary>
    [Fact]
    public void Coarse_bodies_are_much_simpler_than_the_fine_ones_and_just_as_large()
    {
        var names = Names("bodies").Where(static name => !name.EndsWith("_far")).ToList();

        Assert.NotEmpty(names);
        Assert.All(names, name =>
        {
            var (fine, coarse) = (Get(name), Get($"{name}_far"));
            // At most 85 percent of the indices: a fine body with 3,000 may have a coarse one with
            // 2,550.
            Assert.InRange(coarse.Indices.Length, 1, fine.Indices.Length * 0.85f);
            // Measures the difference of the sizes over all three axes together; 0.06 on each
            // already makes 0.104 and fails.
            Assert.InRange(Vector3.Distance(coarse.Bounds.Size, fine.Bounds.Size), 0, 0.1f);
        });
    }

    [Fact]
    public void Shots_leave_turrets_at_a_muzzle_and_guns_straight_ahead()
    {
        Assert.All(All("turrets"), turret => Assert.Contains(turret.Points, point => point.Name.StartsWith("muzzle")));

        Assert.All(All("guns"), gun =>
        {
            var muzzle = gun.FindPoint("muzzle")!.Pose;
            // In a pose without scale this is the cosine of the angle between the muzzle's Z axis
            // and the model's, so 0.99 allows about 8 degrees.
            Assert.InRange(muzzle.M33, 0.99f, 1.01f);
            Assert.NotNull(gun.FindPoint("shell"));
        });
    }

    public void Dispose() => _world.Dispose();

    private List<Model> All(string folder) => [.. Names(folder).Select(Get)];

    private Model Get(string name) => _world.World.Assets.Get<Model>(name);

    /// <summary>
    /// Gives names as the assets expect them: models/guns/a.glb becomes guns/a.
    /// </summary>
    private static IEnumerable<string> Names(string folder) =>
        Directory.EnumerateFiles(Path.Combine(new WorldOptions().ContentFolder, "models", folder), "*.glb")
            .Select(file => $"{folder}/{Path.GetFileNameWithoutExtension(file)}");
}
