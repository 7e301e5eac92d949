using System.Numerics;
using Game.Entity;
using Tests.Core;

namespace Tests.Base;

public sealed class ComingSoonTests
{
    [Fact]
    public void The_sign_at_the_pier_is_only_for_the_player()
    {
        using var run = GameRun.InFirstLevel();
        var sign = run.Find<ComingSoonUI>().Object;
        var zone = run.Find<ComingSoonController>().Transform.Position;
        var home = run.Get<CharacterController>().GetPosition();
        var stranger = run.World.Objects.Copy(run.World.Templates.Get("range/straw_man"));
        stranger.Transform.Position = zone;
        run.Run(0.1f);
        Assert.False(sign.IsActive);

        run.Get<CharacterController>().Transform.Position = zone + Vector3.UnitX;
        run.Run(0.1f);
        Assert.True(sign.IsActive);

        run.Get<CharacterController>().Transform.Position = home;
        run.Run(0.1f);
        Assert.False(sign.IsActive);
        Assert.Empty(run.Errors);
    }
}
