/*
 * Plays a sound from the pack on an animated opening; a gate opened immediately stays silent.
 */
namespace Game.Entity;

public sealed class SoundGateView : GateView
{
    [Authored, FillsItself] private readonly AudioSource _source = null!;
    [Authored] private readonly SoundPackData _sounds = null!;

    public override void OnSubscribeEvents() => Model.OnOpen += Creak;

    public override void OnUnsubscribeEvents() => Model.OnOpen -= Creak;

    private void Creak() => _sounds.PlayAny(_source);
}
