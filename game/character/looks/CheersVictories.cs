using Game.Events;

namespace Game.Entity;

/// <summary>Throws up his arms when a wave is beaten and the gun is away. Whoever walks, works or still fights has no time for it.</summary>
public sealed class CheersVictories : Component
{
    [Authored, FillsItself] private readonly Animator _figure = null!;

    /// <summary>Until the gun is away.</summary>
    [Authored]
    public float Delay { get; private set; } = 1;

    protected override void OnEnable() => EventHolder<UIEvents.OnWaveCompletedMessageShow>.AddListener(OnWaveCompleted);

    protected override void OnDisable() => EventHolder<UIEvents.OnWaveCompletedMessageShow>.RemoveListener(OnWaveCompleted);

    private void OnWaveCompleted(UIEvents.OnWaveCompletedMessageShow e) => Run(Cheer());

    private IEnumerator<Wait> Cheer()
    {
        yield return Wait.Seconds(Delay);
        _figure.Trigger("Cheer");
    }
}
