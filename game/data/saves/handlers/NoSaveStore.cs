/*
 * Lets handlers hold a store from the start, so that a forgotten Initialize ends in a clear
 * exception instead of a null reference. Reading data, saving or deleting throws, while
 * IsSavingFailed is false.
 */
namespace Game;

/// <summary>Stands in until a save handler gets its store, and says what is missing.</summary>
internal sealed class NoSaveStore : ISaveLoadSystem
{
    /// <summary>
    /// Handlers compare their store with this one instance to tell whether they have been
    /// initialized.
    /// </summary>
    public static ISaveLoadSystem Instance { get; } = new NoSaveStore();

    public SaveData Data => throw Complain();

    public RaidSaveData RaidData => throw Complain();

    public bool IsSavingFailed => false;

    public void Initialize() => throw Complain();

    public void Save() => throw Complain();

    public void SaveRaids() => throw Complain();

    /// <summary>
    /// Runs the change directly, so it throws only if the change itself does.
    /// </summary>
    public void InOneWrite(Action change) => change();

    public void Delete() => throw Complain();

    public void DeleteRaids() => throw Complain();

    public void CleanLocationData() => throw Complain();

    public void CleanRaidData() => throw Complain();

    private static InvalidOperationException Complain() =>
        new("This save handler has no store yet. Call its Initialize first, as the boot scene does.");
}
