namespace Game.UI;

/// <summary>
/// Keeps an offer in sight while it shows. It moves back with a character who stands behind the person, whom it would hide, and comes
/// along with one who stands so far in front that it would slide under the HUD.
/// </summary>
public sealed class OfferOverHeads : Component
{
    /// <summary>Metres north of the character at which the HUD would cover an offer that lay on the ground.</summary>
    private const float FarthestOnGround = 3.4f;

    /// <summary>Metres north that look as high in the picture as one metre up.</summary>
    private const float NorthPerHeight = 0.7f;

    [Authored] private readonly SceneObject _offer = null!;

    [Inject] private readonly CharacterController _character = null!;

    private Vector3 _overPerson;

    protected override void OnCreate() => _overPerson = Transform.LocalPosition;

    protected override void OnAfterFrame()
    {
        var person = Transform.Parent!;
        var place = person.PointToWorld(_overPerson);

        if (_offer.IsActive)
        {
            var character = _character.GetPosition();
            var farthest = FarthestOnGround - ((place.Y - character.Y) * NorthPerHeight);
            place.Z = Math.Min(place.Z + Math.Max(0, character.Z - person.Position.Z), character.Z + farthest);
        }

        Transform.Position = place;
    }
}
