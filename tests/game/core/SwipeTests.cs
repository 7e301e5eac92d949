/*
 * Checks how a drag of the finger is told as a swipe in four and in eight directions. Each test
 * calls Swipe, which builds a world from a small touch scene, optionally removes the camera,
 * attaches listeners and plays one press, move and release. The results gather in _swipes and
 * _dragged, which the test then compares.
 */
using System.Numerics;
using Engine;
using Game.InputSystem;
using Tests.Content;

namespace Tests.Core;

public sealed class SwipeTests : IDisposable
{
    private readonly ContentFolder _content = new ContentFolder()
        .With("scenes.json", """{ "scenes": ["Touch"] }""")
        .With("scenes/Touch.json", """
            [
              { "rect": {}, "Canvas": {}, "children": [{ "rect": { "fill": [0, 0, 0, 0] }, "Image": {}, "InputSystem": {}, "SwipeSystem": {} }] },
              { "name": "Camera", "VirtualCamera": {} },
            ]
            """);
    private readonly PointerScript _finger = new();
    private readonly List<SwipeDirection> _swipes = [];
    private Vector2 _dragged;

    /// <summary>
    /// The angle decides: (100, 30) is about 17 degrees and stays Right in both, while (100, 60) is
    /// about 31 and turns UpRight among eight. At exactly 45 degrees the four choose Up. A touch
    /// without movement still reports None twice.
    /// </summary>
    [Theory]
    [InlineData(100, 100, SwipeDirection.Up, SwipeDirection.UpRight)]
    [InlineData(100, 30, SwipeDirection.Right, SwipeDirection.Right)]
    [InlineData(100, 60, SwipeDirection.Right, SwipeDirection.UpRight)]
    [InlineData(-50, -60, SwipeDirection.Down, SwipeDirection.DownLeft)]
    [InlineData(0, 0, SwipeDirection.None, SwipeDirection.None)]
    public void A_swipe_has_one_of_four_and_one_of_eight_directions(int x, int y, SwipeDirection four, SwipeDirection eight)
    {
        Swipe(x, y, hasCamera: true);
        Assert.Equal([four, eight], _swipes);
        // Drags are fractions of a 1280 by 720 screen, but directions go by pixels: as fractions,
        // (100, 60) would be 0.078 by 0.083 and lean to Up.
        Assert.Equal(new Vector2(x / 1280f, y / 720f), _dragged);
    }

    [Fact]
    public void Nothing_is_told_without_a_camera()
    {
        Swipe(100, 0, hasCamera: false);
        Assert.Empty(_swipes);
        Assert.Equal(Vector2.Zero, _dragged);
    }

    public void Dispose() => _content.Dispose();

    private void Swipe(int x, int y, bool hasCamera)
    {
        using var world = new TestWorld(new WorldOptions { ContentFolder = _content.Path, Assemblies = [typeof(SwipeSystem).Assembly] });
        world.World.Pointer.Source = _finger;
        world.World.Scenes.Start();
        world.Step();

        if (!hasCamera)
            world.World.Objects.Find<VirtualCamera>()!.Object.DestroyNow();

        world.Step();

        world.World.Objects.Find<InputSystem>()!.OnDragAction += part => _dragged += part;
        var swipes = world.World.Objects.Find<SwipeSystem>()!;
        // Both listeners fill one list, so the expected pairs rely on the four-way event being
        // raised first.
        swipes.OnFourSwipe += swipe => _swipes.Add(swipe.Direction);
        swipes.OnEightSwipe += swipe => _swipes.Add(swipe.Direction);

        _finger.Press(new Vector2(600, 300));
        world.Step();
        _finger.MoveTo(600 + x, 300 + y);
        world.Step();
        _finger.Release();
        world.Step();
    }
}
