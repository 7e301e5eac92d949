namespace Game.Entity;

/// <summary>Cries out when it is hit. All its cries take turns, in a new order each time.</summary>
public sealed class AudioEnemyView : GeneralEnemyView
{
    private readonly Queue<AudioClip> _soundsOrder = [];

    [Authored] private readonly AudioSource _audio = null!;
    [Authored] private readonly SoundPackData _soundZombiePack = null!;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    private void OnDamaged()
    {
        if (_audio.IsPlaying)
            return;

        if (_soundsOrder.Count == 0)
            Shuffle();

        if (!_soundsOrder.TryDequeue(out var cry))
            return;

        _audio.Clip = cry;
        _audio.Play();
    }

    private void Shuffle()
    {
        var cries = _soundZombiePack.HitSounds.ToArray();
        World.Random.Shuffle(cries);

        foreach (var cry in cries)
            _soundsOrder.Enqueue(cry);
    }
}
