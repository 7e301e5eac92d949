/*
 * Puts a copy of the gate template into a first-level run, repairs it in one of two ways, and
 * watches the angle of its wing and whether physics still finds a fence at the gate. xUnit builds
 * the class anew for each case, so each has its own run, and Dispose fails a case whose run has
 * recorded errors.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Entity;
using Game.Entity.Repairable;
using Tests.Core;

namespace Tests.Enemies;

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
        _run.Step();
        Assert.True(IsShut(gate));

        if (isLoaded)
            gate.ImmediatelyRepair();
        else
            ((IRepairable)gate).DelayedRepair();

        // A gate from an earlier game is at 100 degrees before any frame has run. The other hasn't
        // moved yet: it lets enemies through after 0.5 seconds, and is fully open after 0.5 + 1.6
        // = 2.1.
        Assert.Equal(isLoaded ? 100 : 0, OpeningOf(wing), 0.1f);
        _run.Run(secondsToPass);
        Assert.False(IsShut(gate));
        _run.Run(secondsToOpen);
        Assert.Equal(100, OpeningOf(wing), 0.1f);
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private static float OpeningOf(Transform wing) => Maths.AngleBetween(Vector3.UnitX, Vector3.Transform(Vector3.UnitX, wing.LocalRotation));

    private bool IsShut(GateController gate) =>
        _run.World.Physics.Touches(gate.Transform.Position + Vector3.UnitY, 0.3f, GameConfig.Instance.Enemy.Predictor.FencePredictionLayer);
}
