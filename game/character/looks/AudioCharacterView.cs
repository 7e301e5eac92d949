/*
 * Plays one fixed sound on a new level and, when the weapon is activated, a sound from the drawing
 * pack through the gun's source.
 */
namespace Game.Entity;

public sealed class AudioCharacterView : CharacterView
{
    [Authored] private readonly AudioSource _levelUp = null!;
    [Authored] private readonly AudioSource _gun = null!;
    [Authored] private readonly SoundPackData _drawing = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnLevelUp += _levelUp.Play;
        Model.OnWeaponActivate += OnWeaponActivate;
    }

    public override void OnUnsubscribeEvents()
    {
        // Removes the handler added above, since both delegates name the same method of the same
        // source.
        Model.OnLevelUp -= _levelUp.Play;
        Model.OnWeaponActivate -= OnWeaponActivate;
    }

    private void OnWeaponActivate() => _drawing.PlayAny(_gun);
}
