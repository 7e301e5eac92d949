using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Tests.Core;

namespace Tests.Base;

/// <summary>The far grove is loaded when the player comes near.</summary>
public sealed class FarGroveTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    [Fact]
    public void It_grows_one_by_one_and_forgets_what_was_broken()
    {
        LootablesSaveHandler.Save(new LootablesSaveData(803, 0));
        LootablesSaveHandler.Save(new LootablesSaveData(804, 100));
        _run.Run(3);
        Assert.Equal(0, CountLoaded());

        ComeNear();
        _run.Run(1.1f);
        var before = CountLoaded();
        _run.Step();
        Assert.InRange(CountLoaded() - before, 0, 1);

        _run.Run(2);
        Assert.Equal(19, CountLoaded());
        Assert.Null(Find(803));
        Assert.Equal(100, Find(804)!.CurrentHealth);
        Assert.Equal(Vector3.One, Find(804)!.Transform.WorldScale);
    }

    [Fact]
    public void What_falls_there_takes_its_place_along()
    {
        ComeNear();
        _run.Run(3);
        var container = Find(815)!;
        var place = container.Transform.Parent!.Object;

        container.DamageReceive(container.CurrentHealth);
        _run.Step();
        _run.Run(2);

        Assert.False(place.IsAlive());
        Assert.Null(Find(815));
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private void ComeNear() => _run.Get<CharacterController>().Get<StateSwitcherCharacterView>()!.Model.CallSetToEvent(new Vector3(37, 0, 23));

    private List<LootableController> Loaded()
    {
        var found = new List<LootableController>();
        _run.World.Objects.FindAll(found);
        return found.FindAll(lootable => lootable.GetID() is > 800 and < 900);
    }

    private int CountLoaded() => Loaded().Count;

    private LootableController? Find(uint id) => Loaded().Find(lootable => lootable.GetID() == id);
}
