namespace Game.Entity;

/// <summary>Lets chips fly with each blow, and bigger bits with the last one.</summary>
public sealed class FXLootableView : LootableView
{
    /// <summary>The colour of the bits when it breaks.</summary>
    [Authored] private readonly Color _color = Color.White;

    /// <summary>What the chips are made of.</summary>
    [Authored] private readonly ResourceData? _material;

    [Inject] private readonly FXPoolProvider _fxProvider = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnHit += OnHit;
        Model.OnHealthOver += OnHealthOver;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHit -= OnHit;
        Model.OnHealthOver -= OnHealthOver;
    }

    private void OnHit()
    {
        if (_fxProvider.TryGetFXSystem(FXType.Hit, out var chips, _material))
            Play(chips);
    }

    private void OnHealthOver()
    {
        if (!_fxProvider.TryGetFXSystem(FXType.Destroy, out var bits))
            return;

        bits.GetFX().StartColor = _color;
        Play(bits);
    }

    private void Play(FXSystem effect)
    {
        effect.Object.SetActive(true);
        effect.Transform.Position = Transform.Position;
        effect.Play();
    }
}
