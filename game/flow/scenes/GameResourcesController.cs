/*
 * Keeps the coins in memory and writes them to the save through its own OnResourcesChanged event.
 */
namespace Game.Core;

/// <summary>The player's coins.</summary>
public sealed class GameResourcesController
{
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    private int _coins;

    public event Action? OnResourcesChanged;

    /// <summary>Every change is saved at once, from <see cref="Initialize"/> on.</summary>
    public int Coins
    {
        get => _coins;
        // Setting the same value again also notifies and saves.
        set
        {
            _coins = value;
            OnResourcesChanged?.Invoke();
        }
    }

    public void Initialize()
    {
        // Set before Save is subscribed, so loading doesn't write the save back. A second call
        // would subscribe Save twice.
        Coins = _saveLoadSystem.Data.Resources.Coins;
        OnResourcesChanged += Save;
    }

    private void Save()
    {
        _saveLoadSystem.Data.Resources.Coins = _coins;
        _saveLoadSystem.Save();
    }
}
