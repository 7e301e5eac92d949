namespace Game.Entity.Tool;

/// <summary>The trigger on the tool's blade: reports the lootables that it touches during a swing.</summary>
public sealed class ToolTrigger : Component, IHasDefaults
{
    [Authored, FillsItself] private readonly Collider _trigger = null!;

    public event Action<LootableController>? OnCatched;

    public void Activate() => _trigger.Enabled = true;

    public void Deactivate() => _trigger.Enabled = false;

    public void SetDefaults() => Get<Collider>()?.IsTrigger = true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<LootableController>() is { IsDestroyed: false } lootable)
            OnCatched?.Invoke(lootable);
    }
}
