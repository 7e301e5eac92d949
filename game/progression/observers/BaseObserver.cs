namespace Game.Entity;

/// <summary>Shows the player something with the camera, once, and then removes itself from its object.</summary>
public abstract class BaseObserver : Component, IChecked
{
    /// <summary>The camera visits all <see cref="_targets"/> instead of the one <see cref="_target"/>.</summary>
    [Authored] private readonly bool _isGroupObserve;
    [Authored] private readonly List<Transform> _targets = [];
    [Authored] private readonly Transform? _target;

    private CameraTour? _tour;

    protected virtual void Observe() => _tour ??= _isGroupObserve ? CameraTour.ShowGroup(_targets, Remove) : CameraTour.Show(_target!, onEnd: Remove);

    void IChecked.Check(ContentCheck check) =>
        check.That(_isGroupObserve ? _targets.Count > 0 : _target is not null, _isGroupObserve ? "Targets" : "Target", "there is nothing to show.");

    private void Remove()
    {
        if (this.IsAlive())
            DestroyNow();
    }
}
