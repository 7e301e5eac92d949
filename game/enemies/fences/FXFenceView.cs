/*
 * Plays the particles whenever the model raises OnMeshReplaceFX, which happens after a set stage
 * has found its mesh.
 */
namespace Game.Entity;

/// <summary>Plays splinters when the fence breaks.</summary>
public sealed class FXFenceView : FenceView
{
    [Authored, FillsItself] private readonly ParticleSystem _meshReplaceFX = null!;

    public override void OnSubscribeEvents() => Model.OnMeshReplaceFX += _meshReplaceFX.Play;

    public override void OnUnsubscribeEvents() => Model.OnMeshReplaceFX -= _meshReplaceFX.Play;
}
