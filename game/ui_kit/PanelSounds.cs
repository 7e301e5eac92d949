namespace Game.UI;

/// <summary>Plays a sound when its panel opens and another when it closes.</summary>
public sealed class PanelSounds : Component
{
    [Inject] private readonly SoundHandler _soundHandler = null!;

    private bool _isOpen;

    /// <summary>Not on enabling: screens are switched on while their scene loads, and off again before anyone sees them.</summary>
    protected override void OnAfterFrame()
    {
        if (!_isOpen)
            _soundHandler.PlayPanelOpen();

        _isOpen = true;
    }

    protected override void OnDisable()
    {
        if (_isOpen && _soundHandler.IsAlive())
            _soundHandler.PlayPanelClose();

        _isOpen = false;
    }
}
