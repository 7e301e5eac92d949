namespace Game.Data;

/// <summary>The character that the player steers enters each zone once, and has one part for each task.</summary>
internal sealed class PlayerParts : IContentRule
{
    // Two generations of the same part would both fight, aim and light up.
    private static readonly (Type Older, Type Newer)[] Twins =
    [
        (typeof(WeaponCharacterView), typeof(NewWeaponCharacterView)),
        (typeof(OverlapCharacterView), typeof(NewOverlapCharacterView)),
        (typeof(TileCharacterView), typeof(NewTileCharacterView)),
    ];

    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var player in content.Everywhere<CharacterController>().Select(controller => controller.Object))
        {
            // A character without a body only stands there, as on the shooting range.
            if (player.Get<Body>() is not null && player.Components.Count(component => component is Collider) != 1)
                check.Report($"{player.Name} needs exactly one collider beside its body, since each one enters and leaves zones. Put others on its children.");

            var views = new List<CharacterView>();
            player.GetAllInChildren(views, includeInactive: true);

            foreach (var (older, newer) in Twins)
            {
                if (views.Exists(older.IsInstanceOfType) && views.Exists(newer.IsInstanceOfType))
                    check.Report($"{player.Name} has both {older.Name} and {newer.Name}. Choose one.");
            }
        }
    }
}
