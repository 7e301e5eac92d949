namespace Game.Entity;

/// <summary>
/// An object that the player breaks to gather what is in it. The caller of a blow has made sure that the tool is good enough
/// and that something is left to strike.
/// </summary>
public sealed class LootableController : BaseController<LootableModel, LootableView>, IIDSettable
{
    [Inject] private readonly ResourcesHandler _resourcesHandler = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    /// <summary>The last blow has fallen. Not raised for what was gone before the scene was loaded.</summary>
    public event Action? OnDestroyed;

    public LootableData GetData => model.Data;

    public int Level => model.Data.Level;

    /// <summary>The lootable is broken. Its object may still be falling apart.</summary>
    public bool IsDestroyed => model.CurrentHealth <= 0;

    public int CurrentHealth => model.CurrentHealth;

    public int GetInitializeHealth => model.InitialHealth;

    public bool IsPreset => model.IsPreset;

    public int PresetHealthPercentage => model.PresetHealthPercentage;

    public uint GetID() => model.ID;

    public void SetID_Editor(uint id) => model.ID = id;

    public void SetID(uint id) => model.ID = id;

    public void SetPreset(bool isPreset, int healthPercentage) => (model.IsPreset, model.PresetHealthPercentage) = (isPreset, healthPercentage);

    /// <inheritdoc cref="LootableModel.Holds"/>
    public bool Holds(ResourceData resource) => model.Holds(resource);

    public void DamageReceive(int value) => model.CallReceiveDamageEvent(value);

    public void CritDamageReceive(int value) => model.CallReceiveCritDamageEvent(value);

    /// <summary>Plays the sound of a blow. The damage is a call of its own.</summary>
    public void Hit()
    {
        if (model.GetHitAudio() is { } clip)
            _soundHandler.PlayLootables(clip);
    }

    /// <summary>A blow with a tool that is too weak.</summary>
    public void FailHit()
    {
        Hit();
        model.CallFailHitEvent();
    }

    /// <summary>Makes the lootable glow, once the camera has come here in search of its resource.</summary>
    public void Observe()
    {
        model.CallObserveEvent();
        _soundHandler.PlayHighlight();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnHealthOver -= OnHealthOver;
        model.OnImmediatelyDestroy -= OnImmediatelyDestroy;
    }

    // After the views: they still show the last blow.
    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnHealthOver += OnHealthOver;
        model.OnImmediatelyDestroy += OnImmediatelyDestroy;
    }

    protected override void OnControllerStart() => Run(Restore());

    private IEnumerator<Wait> Restore()
    {
        // A streamed object learns its number in its first frame.
        yield return Wait.EndOfFrame;

        if (LootablesSaveHandler.TryGetSaveDataBy(model.ID, out var saved))
            model.CallInitEvent(saved.Health);
        else
            model.CallInitEvent();

        _resourcesHandler.Add(this);
    }

    private void OnHealthOver()
    {
        Object.Destroy(GameConfig.Instance.LootableObject.General.DestoyDelay);
        OnDestroyed?.Invoke();
        OnDestroyed = null;
    }

    private void OnImmediatelyDestroy() => Object.Destroy();
}
