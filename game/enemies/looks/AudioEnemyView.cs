namespace Game.Entity;

/// <summary>Cries out when it is hit. All its cries take turns, in a new order each time.</summary>
public sealed class AudioEnemyView : GeneralEnemyView
{
    private readonly List<AudioClip> _soundsOrder = [];

    [Authored] private readonly AudioSource _audio = null!;
    [Authored] private readonly SoundPackData _soundZombiePack = null!;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    private void OnDamaged()
    {
        if (_audio.IsPlaying)
            return;

        if (_soundsOrder.Count == 0)
            Shuffle();

        if (_soundsOrder.Count == 0)
            return;

        _audio.Clip = _soundsOrder[0];
        _soundsOrder.RemoveAt(0);
        _audio.Play();
    }

    private void Shuffle()
    {
        _soundsOrder.AddRange(_soundZombiePack.HitSounds);
        World.Random.Shuffle(_soundsOrder);
    }
}
