/*
 * Checks how weapons are looked up by level and grouped by the class of their Weapon. Gun has
 * DispatchProxy make an IWeapon on top of the given class, so two pistols share a class and a
 * shotgun has another. The container is filled out of order, while the results are expected by
 * level.
 */
using System.Reflection;
using Game.Config;
using Game.Data;
using Game.Entity;

namespace Tests.Data;

public sealed class WeaponLevelTests
{
    // Out of order, as content may list them.
    private readonly LevelWeaponContainer _guns = new(
    [
        Gun<Shotgun>(5), Gun<Pistol>(1), Gun<Pistol>(2), Gun<Pistol>(3), Gun<Shotgun>(4), Gun<Shotgun>(6), Gun<Rifle>(7),
    ]);

    /// <summary>
    /// Levels 1 to 3 are pistols, so 2 leads on to 4, the first shotgun. Nothing follows the rifle
    /// at 7, and no gun has level 8: both give null, but 7 still finds itself.
    /// </summary>
    [Theory]
    [InlineData(2, 4, "1 2 3")]
    [InlineData(5, 7, "4 5 6")]
    [InlineData(7, null, "7")]
    [InlineData(8, null, "")]
    public void The_type_of_a_weapon_decides_what_is_new(int level, int? nextType, string sameType)
    {
        Assert.Equal(nextType, _guns.GetNextNewTypeWeapon(level)?.Level);
        Assert.Equal(sameType, string.Join(' ', _guns.GetAllCurrentTypeWeapons(level).Select(gun => gun.Level)));
    }

    [Fact]
    public void Levels_are_found_by_their_number()
    {
        Assert.True(_guns.TryGetWeaponBy(4, out var gun));
        Assert.Equal(4, gun.Level);
        Assert.False(_guns.TryGetWeaponBy(0, out _));
        // Both ends of the range are included.
        Assert.Equal([2, 3, 4], _guns.GetWeapons(2, 4).Select(gun => gun.Level));
        Assert.Equal(7, _guns.GetLastWeaponUpgrade().Level);
    }

    private static WeaponData Gun<T>(int level) where T : DispatchProxy =>
        new() { Level = level, Weapon = DispatchProxy.Create<IWeapon, T>() };

    // Each makes a weapon of a class of its own that can do nothing.
    public class Pistol : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => null;
    }

    public class Shotgun : Pistol;

    public class Rifle : Pistol;
}
