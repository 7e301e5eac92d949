/*
 * Runs the same chain of steps played out over time and taken at once, and checks that both leave
 * the crate, the house and the input in the same state.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Events;
using Tests.Core;

namespace Tests.Base;

public sealed class ActionStepTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_chain_ends_alike_whether_it_is_played_or_taken_at_once(bool isPlayed)
    {
        using var run = GameRun.InBareYard();
        var steps = run.World.Objects.Copy(run.World.Templates.Get("kit/action_steps"));
        var (chain, crate, house) = (steps.Get<ActionChain>()!, steps.Find("Crate")!, steps.Find("House")!.Find("Model")!);

        if (isPlayed)
            chain.DoAction();
        else
            chain.DoActionImmediately();

        // Right after the call, a played chain still shows the crate, has the house at zero size
        // and blocks input. Taken at once, all three are already over, so the wait below has
        // nothing to wait for.
        Assert.Equal((isPlayed, isPlayed, isPlayed), (crate.IsActive, house.Transform.LocalScale == Vector3.Zero, !InputEvents.IsInputOn()));
        run.Until(InputEvents.IsInputOn);
        Assert.Equal((false, true, Vector3.One), (crate.IsActive, house.IsActive, house.Transform.LocalScale));
        Assert.Equal("ghost_building", house.Get<ModelRenderer>()!.Materials.Single().Name);
    }
}
