/*
 * Plays a sound from the pack on OnMeshReplaceFX, so stages that are only initialised, or have no
 * mesh, make no sound.
 */
namespace Game.Entity;

/// <summary>Plays a crack when the fence breaks.</summary>
public sealed class SoundFenceView : FenceView
{
    [Authored, FillsItself] private readonly AudioSource _source = null!;
    [Authored] private readonly SoundPackData _sounds = null!;

    public override void OnSubscribeEvents() => Model.OnMeshReplaceFX += Crack;

    public override void OnUnsubscribeEvents() => Model.OnMeshReplaceFX -= Crack;

    private void Crack() => _sounds.PlayAny(_source);
}
