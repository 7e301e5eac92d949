using Game.Entity.Tool;

namespace Game.Entity;

/// <summary>Takes the tool into the hand when there is something to gather, and deals its damage with every blow.</summary>
public sealed class ToolCharacterView : CharacterView
{
    private const float PutAwaySeconds = 0.25f;

    [Authored, FillsItself] private readonly ToolController _tool = null!;
    [Inject] private readonly HapticController _haptic = null!;

    /// <summary>A swing is live, so that ordinary blows count.</summary>
    private bool _isLootable;
    private bool _isToolInHand;
    private Routine? _lootOverDelay;

    public override void OnSubscribeEvents()
    {
        Model.OnActivateLoot += OnActivateLoot;
        Model.OnDeactivateLoot += _tool.DeactivateToolTrigger;
        Model.OnLootCatched += TakeTool;
        Model.OnLootFailed += OnLootFailed;
        Model.OnLootableDamaged += OnLootableDamaged;
        Model.OnCritLootableDamaged += OnCritLootableDamaged;
        Model.OnLootHitOver += _tool.ResetLootables;
        Model.OnLootOver += OnLootOver;
        Model.OnLootFailedOver += PutToolAway;
        Model.OnToolLevel = GetLevel;
        _tool.OnLootableCatched += OnLootableCatched;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivateLoot -= OnActivateLoot;
        Model.OnDeactivateLoot -= _tool.DeactivateToolTrigger;
        Model.OnLootCatched -= TakeTool;
        Model.OnLootFailed -= OnLootFailed;
        Model.OnLootableDamaged -= OnLootableDamaged;
        Model.OnCritLootableDamaged -= OnCritLootableDamaged;
        Model.OnLootHitOver -= _tool.ResetLootables;
        Model.OnLootOver -= OnLootOver;
        Model.OnLootFailedOver -= PutToolAway;
        Model.OnToolLevel = null;
        _tool.OnLootableCatched -= OnLootableCatched;
    }

    private int GetLevel() => _tool.Level;

    private void OnActivateLoot()
    {
        _isLootable = true;
        _tool.ActivateToolTrigger();
    }

    private void TakeTool()
    {
        Stop(_lootOverDelay);
        _isToolInHand = true;
        _tool.PutToHand();
    }

    private void OnLootFailed()
    {
        TakeTool();
        _haptic.LootHit();
    }

    private void OnLootableDamaged()
    {
        if (!_isLootable)
            return;

        _haptic.LootHit();
        Model.Lootable!.DamageReceive(_tool.Damage);
    }

    private void OnCritLootableDamaged()
    {
        _haptic.LootHit();
        Model.Lootable!.CritDamageReceive(_tool.CritDamage);
    }

    private void OnLootOver(bool isImmediately)
    {
        if (isImmediately)
        {
            PutToolAway();
            return;
        }

        _isLootable = false;
        Stop(_lootOverDelay);
        _lootOverDelay = Run(PutToolAwayLater());
    }

    private IEnumerator<Wait> PutToolAwayLater()
    {
        yield return Wait.Seconds(PutAwaySeconds);
        PutToolAway();
    }

    /// <summary>Several things may end the gathering, one after the other; the tool goes to its place once.</summary>
    private void PutToolAway()
    {
        Stop(_lootOverDelay);
        _isLootable = false;

        if (!_isToolInHand)
            return;

        _isToolInHand = false;

        // The gathering may have ended in mid-swing.
        _tool.DeactivateToolTrigger();
        _tool.PutToBack();
    }

    /// <summary>Damages another lootable that the swing has touched. The one that he gathers is damaged by the animation's hit.</summary>
    private void OnLootableCatched(LootableController lootable)
    {
        if (_isLootable && lootable != Model.Lootable)
            lootable.DamageReceive(_tool.Damage);
    }
}
