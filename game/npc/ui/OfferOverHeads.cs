namespace Game.UI;

/// <summary>
/// Lifts the canvas over a person while its offer shows, so that the character can still be seen when he stands behind that
/// person.
/// </summary>
public sealed class OfferOverHeads : Component
{
    [Authored] private readonly SceneObject _offer = null!;

    [Inject] private readonly CharacterController _character = null!;

    private Vector3 _overPerson;

    protected override void OnCreate() => _overPerson = Transform.LocalPosition;

    protected override void OnAfterFrame()
    {
        var person = Transform.Parent!;
        var behind = _offer.IsActive ? Math.Max(0, _character.GetPosition().Z - person.Position.Z) : 0;
        Transform.Position = person.PointToWorld(_overPerson) + new Vector3(0, 0, behind);
    }
}
