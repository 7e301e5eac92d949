namespace Game.UI;

/// <summary>The site whose turrets are on offer, the selected kind, and the events of the choice screen.</summary>
public sealed class UpgradeUIModel : BaseModel
{
    public event Action<IReadOnlyList<BaseTurretData>>? OnChoiceSet;

    /// <summary>The selected kind costs an advert.</summary>
    public event Action? OnAdvertisedButton;
    /// <summary>The selected kind costs nothing more.</summary>
    public event Action? OnGetButton;
    /// <summary>The selected kind would cost an advert, but is a gift at the first site.</summary>
    public event Action? OnFreeButton;
    public event Action? OnAppear;

    /// <summary>All choice buttons are there.</summary>
    public event Action? OnAppeared;
    public event Action? OnDisappear;
    public event Action? OnTurretSelectHandTutorial;
    public event Action? OnTurretGetHandTutorial;
    public event Action? OnHandTutorialDeactivate;

    public int ID { get; private set; }

    /// <summary>Stays from one opening to the next, until the player selects again.</summary>
    public BaseTurretData? Data { get; private set; }

    public void SetID(int id) => ID = id;

    public void SetData(BaseTurretData data) => Data = data;

    public void CallChoiceSetEvent(IReadOnlyList<BaseTurretData> datas) => OnChoiceSet?.Invoke(datas);

    public void CallAdvertisedButtonEvent() => OnAdvertisedButton?.Invoke();

    public void CallGetButtonEvent() => OnGetButton?.Invoke();

    public void CallFreeButtonEvent() => OnFreeButton?.Invoke();

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallAppearedEvent() => OnAppeared?.Invoke();

    public void CallDisappearEvent() => OnDisappear?.Invoke();

    public void CallTurretSelectHandTutorialEvent() => OnTurretSelectHandTutorial?.Invoke();

    public void CallTurretGetHandTutorialEvent() => OnTurretGetHandTutorial?.Invoke();

    public void CallHandTutorialDeactivateEvent() => OnHandTutorialDeactivate?.Invoke();
}
