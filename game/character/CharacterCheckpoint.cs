using Game.Events;

namespace Game.Entity;

/// <summary>
/// Saves the place at which the player restarts after a defeat, when he walks in outside of a wave. If he would restart within the
/// checkpoint already, he keeps that place: in the yard it is the campfire until he has left it once.
/// </summary>
public sealed class CharacterCheckpoint : Component, IHasDefaults
{
    [Authored] private readonly Transform _checkpoint = null!;
    [Authored, FillsItself] private readonly Collider _area = null!;

    private bool _isSavingAllowed = true;

    public void SetDefaults()
    {
        Get<Collider>()?.IsTrigger = true;
        Object.Layer = World.Layers[Layers.Unseen];
    }

    protected override void OnEnable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(OnLevelDefenceExit);
    }

    protected override void OnDisable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.RemoveListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(OnLevelDefenceExit);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (_isSavingAllowed && other.Get<CharacterController>() is not null && !_area.Bounds.Contains(GeneralSaveHandler.GetCheckPoint()))
            GeneralSaveHandler.SaveCheckPoint(_checkpoint.Position);
    }

    private void OnLevelDefenceEnter(WaveEvents.OnLevelDefenceEnter e) => _isSavingAllowed = false;

    private void OnLevelDefenceExit(WaveEvents.OnLevelDefenceExit e) => _isSavingAllowed = true;
}
