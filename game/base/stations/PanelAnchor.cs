namespace Game.Entity;

/// <summary>
/// The point at which a station's panels stand. It lies over the roof; as the character comes near the zone it moves to a
/// fixed distance from him, which the camera shows between his head and the HUD wherever in the zone he stands.
/// </summary>
public sealed class PanelAnchor : Component
{
    [Authored] private readonly BoxCollider _zone = null!;

    /// <summary>From the character's feet, while he is in the zone.</summary>
    [Authored] private readonly Vector3 _fromCharacter;

    /// <summary>Metres outside the zone's box up to which it follows him fully, and from which it stays over the roof.</summary>
    [Authored] private readonly FloatRange _reach = new(0.6f, 2.6f);

    [Inject] private readonly CharacterController _character = null!;

    /// <summary>Local, because the shelter's tile moves.</summary>
    private Vector3 _overRoof;

    protected override void OnCreate() => _overRoof = Transform.LocalPosition;

    protected override void OnAfterFrame()
    {
        var feet = _character.GetPosition();
        var outside = Vector3.Abs(_zone.Transform.PointFromWorld(feet) - _zone.Center) - (_zone.Size / 2);
        var away = Math.Clamp((Math.Max(outside.X, outside.Z) - _reach.From) / (_reach.To - _reach.From), 0, 1);
        Transform.Position = Vector3.Lerp(feet + _fromCharacter, Transform.Parent!.PointToWorld(_overRoof), away);
    }
}
