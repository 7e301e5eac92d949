namespace Game.UI;

public sealed class LevelsRoadmapModel : MVC.Model
{
    /// <summary>The screen has opened.</summary>
    public event Action? OnInitialize;

    /// <summary>The saved choices have changed.</summary>
    public event Action? OnReInitialize;

    /// <summary>The screen has closed.</summary>
    public event Action? OnClear;

    /// <summary>Either of the buttons that bring the list back was pressed.</summary>
    public event Action? OnScollDownPress;
    public event Action? OnScrollDownActivate;
    public event Action? OnScrollUpActivate;
    public event Action? OnAllScrollDeactivate;
    public event Action? OnResetPress;

    /// <summary>The player has pressed the perk that he passed over at a level.</summary>
    public event Action<VirtualCharacterLevel, Perk>? OnSwitchPerk;
    public event Action<VirtualCharacterLevel, Perk>? OnSwitchedPerkEffect;

    public void CallInitializeEvent() => OnInitialize?.Invoke();

    public void CallReInitializeEvent() => OnReInitialize?.Invoke();

    public void CallClearEvent() => OnClear?.Invoke();

    public void CallScollDownPressEvent() => OnScollDownPress?.Invoke();

    public void CallScrollDownActivateEvent() => OnScrollDownActivate?.Invoke();

    public void CallScrollUpActivateEvent() => OnScrollUpActivate?.Invoke();

    public void CallScrollDeactivateEvent() => OnAllScrollDeactivate?.Invoke();

    public void CallResetPressEvent() => OnResetPress?.Invoke();

    public void CallSwitchPerkEvent(VirtualCharacterLevel level, Perk perk) => OnSwitchPerk?.Invoke(level, perk);

    public void CallSwitchedPerkEffectEvent(VirtualCharacterLevel level, Perk perk) => OnSwitchedPerkEffect?.Invoke(level, perk);
}
