namespace Game.NPCs;

/// <summary>Answers the calls of a person's clips where no companion stands behind the figure: in a film, or on a scripted walk.</summary>
public sealed class FilmActor : Component
{
    [Authored, FillsItself] private readonly Animator _animator = null!;

    /// <summary>Appears when it leaves his hand.</summary>
    [Authored] private readonly SceneObject? _thrown;

    public void CallAnimationAttackEvent() => _thrown?.SetActive(true);

    public void CallStandUpEvent() => _animator.Trigger("Run");
}
