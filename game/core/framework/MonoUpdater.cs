/*
 * Keeps the shared list of enabled updaters, which each instance joins on enable and leaves on
 * disable, and which GlobalUpdate walks by index to call the three update hooks.
 */
namespace Game;

/// <summary>A controller that <see cref="Core.GlobalUpdate"/> calls while it is enabled.</summary>
public abstract class MonoUpdater : Component
{
    private const int _capacity = 10001;

    public static List<MonoUpdater> Updaters { get; } = new(_capacity);

    public void CallUpdate() => OnUpdate();

    public void CallFixedUpdate() => OnFixedUpdate();

    public void CallLateUpdate() => OnLateUpdate();

    /// <summary>
    /// An override must call the base method, or the object gets no updates.
    /// </summary>
    protected override void OnEnable() => Updaters.Add(this);

    protected override void OnDisable() => Updaters.Remove(this);

    protected virtual void OnUpdate() { }

    protected virtual void OnFixedUpdate() { }

    protected virtual void OnLateUpdate() { }
}
