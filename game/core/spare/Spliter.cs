namespace Game.Entity;

/// <summary>A heading that groups objects in a scene's file. In play it lets go of them, so that they don't move or end with it.</summary>
public sealed class Spliter : Component
{
    protected override void OnFrame()
    {
        while (Transform.Children is [var first, ..])
            first.SetParent(null);
    }
}
