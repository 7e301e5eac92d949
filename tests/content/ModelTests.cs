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

        Assert.NotEmpty(models);
        Assert.All(models, model => Assert.InRange(model.Vertices.Length, 1, mostVertices));
    }

    [Fact]
    public void Shots_leave_turrets_at_a_muzzle_and_guns_straight_ahead()
    {
        Assert.All(All("turrets"), turret => Assert.Contains(turret.Points, point => point.Name.StartsWith("muzzle")));

        Assert.All(All("guns"), gun =>
        {
            var muzzle = gun.FindPoint("muzzle")!.Pose;
            Assert.InRange(muzzle.M33, 0.99f, 1.01f);
            Assert.NotNull(gun.FindPoint("shell"));
        });
    }

    public void Dispose() => _world.Dispose();

    private List<Model> All(string folder) =>
        [.. Directory.EnumerateFiles(Path.Combine(new WorldOptions().ContentFolder, "models", folder), "*.glb")
            .Select(file => _world.World.Assets.Get<Model>($"{folder}/{Path.GetFileNameWithoutExtension(file)}"))];
}
