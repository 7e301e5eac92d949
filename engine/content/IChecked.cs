namespace Engine;

/// <summary>A component, asset or embedded object that knows which authored values would break the game.</summary>
/// <example><code>
/// public void Check(ContentCheck check) =>
///     check.That(Period > 0, nameof(Period), "must be above 0, or the loop never ends");
/// </code></example>
public interface IChecked
{
    /// <summary>Called once all values are set and all references are filled, before anything comes to life.</summary>
    void Check(ContentCheck check);
}
