/*
 * Checks that a repaired gate opens both to the eye and to those who want through. The tests copy
 * gates from templates into a running level and repair them in one of two ways: at once, as when a
 * game is loaded, or with the opening played. OpeningOf measures the wing and IsShut asks the
 * physics, since the two need not change at the same moment.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Entity;
using Game.Entity.Repairable;
using Tests.Core;

namespace Tests.Base;

public sealed class GateTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    /// <summary>Repaired in an earlier game, or just now: then it opens after a moment, for the player to see.</summary>
    [Theory]
    [InlineData(true, 0.02f, 0.2f)]
    [InlineData(false, 1.6f, 0.5f)]
    public void A_repaired_gate_opens_for_everybody(bool isLoaded, float secondsToOpen, float secondsToPass)
    {
        var gate = _run.World.Objects.Current.Services.Copy(_run.World.Templates.Get<GateController>("fences/gate"), new Vector3(60, 0, 0), Quaternion.Identity);
        var wing = gate.Object.GetInChildren<HospitalGate>()!.Transform;
        // The gate needs a step in the world before the physics can find it shut.
        _run.Step();
        Assert.True(IsShut(gate));

        if (isLoaded)
            gate.ImmediatelyRepair();
        else
            ((IRepairable)gate).DelayedRepair();

        // A loaded gate has its wing open at once, while one repaired just now still has it
        // closed.
        Assert.Equal(isLoaded ? 100 : 0, OpeningOf(wing), 0.1f);
        // The two times add up: a gate repaired just now lets everybody through after 0.5 seconds
        // and is fully open after 2.1.
        _run.Run(secondsToPass);
        Assert.False(IsShut(gate));
        _run.Run(secondsToOpen);
        Assert.Equal(100, OpeningOf(wing), 0.1f);
    }

    [Fact]
    public void Every_kind_of_moving_part_is_loaded_as_its_opening_has_left_it()
    {
        var template = _run.World.Templates.Get<GateController>("range/odd_gate");
        // All three stand at the same place, so their parts can be compared directly in world
        // coordinates.
        var (closed, opened, loaded) = (Put(), Put(), Put());
        ((IRepairable)opened).DelayedRepair();
        loaded.ImmediatelyRepair();
        _run.Run(seconds: 2);

        Assert.All(["Wing", "Drawbridge", "Portcullis"], part =>
        {
            Assert.Equal(0, Vector3.Distance(Corner(opened, part), Corner(loaded, part)), 0.01f);
            // Without this, a part that never moves would pass as well.
            Assert.True(Vector3.Distance(Corner(closed, part), Corner(loaded, part)) > 1);
        });

        GateController Put() => _run.World.Objects.Current.Services.Copy(template, new Vector3(60, 0, 0), Quaternion.Identity);

        // A point away from the origin of the part, as a part that only turns leaves its origin
        // where it is.
        static Vector3 Corner(GateController gate, string part) => gate.Object.Find(part)!.Transform.PointToWorld(Vector3.One);
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    /// <summary>
    /// The angle in degrees by which the wing has turned from its rest, without regard to the side.
    /// Its local rotation leaves out how the gate itself stands.
    /// </summary>
    private static float OpeningOf(Transform wing) => Maths.AngleBetween(Vector3.UnitX, Vector3.Transform(Vector3.UnitX, wing.LocalRotation));

    /// <summary>
    /// Looks for the layer by which enemies foresee a fence, in a small sphere one metre above the
    /// foot of the gate.
    /// </summary>
    private bool IsShut(GateController gate) =>
        _run.World.Physics.Touches(gate.Transform.Position + Vector3.UnitY, 0.3f, GameConfig.Instance.Enemy.Predictor.FencePredictionLayer);
}
