namespace Game.Entity;

/// <summary>Plays a crack at each new stage and at the last blow, and a dull knock for a tool that is too weak.</summary>
public sealed class SoundLootableView : LootableView
{
    [Authored] private readonly SoundPackData _breaking = null!;
    [Authored] private readonly SoundPackData _failing = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnStageChanged += OnStageChanged;
        Model.OnHealthOver += Break;
        Model.OnFailHit += Fail;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStageChanged -= OnStageChanged;
        Model.OnHealthOver -= Break;
        Model.OnFailHit -= Fail;
    }

    private void OnStageChanged(int stage) => Break();

    private void Break() => Play(_breaking);

    private void Fail() => Play(_failing);

    private void Play(SoundPackData sounds) => _soundHandler.PlayLootables(World.Random.Pick(sounds.HitSounds));
}
