namespace Game.Entity;

/// <summary>The mark on which the player stands to pay. It shows what is owed and reports the character; its owner moves the resources.</summary>
public sealed class BuyZoneController : BaseController<BuyZoneModel, BuyZoneView>
{
    /// <summary>Answer it with <see cref="Init"/>.</summary>
    public event Action? OnEnabled;

    /// <summary>The character has stopped inside.</summary>
    public event Action<BuyZoneController>? OnEnter;

    /// <summary>The character has left, whether he had stopped or not.</summary>
    public event Action<BuyZoneController>? OnExit;

    /// <summary>Where paid icons land.</summary>
    public Transform? CollectTarget => model.CallCollectionPointEvent();

    public void Init(IReadOnlyList<ResourcePayProgression>? progressions) => model.CallInitEvent(progressions);

    public void UpdateProgress(IReadOnlyList<ResourcePayProgression> progressions) => model.CallUpdateProgressEvent(progressions);

    /// <summary>Shrinks away and switches itself off.</summary>
    public void Disappear() => model.CallDisappearStartEvent();

    public void Show() => model.CallShowEvent();

    public void Hide() => model.CallHideEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnEnter += Enter;
        model.OnExit += Exit;
        model.OnDisappearCompleted += Deactivate;
        OnEnabled?.Invoke();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnEnter -= Enter;
        model.OnExit -= Exit;
        model.OnDisappearCompleted -= Deactivate;
    }

    private void Enter() => OnEnter?.Invoke(this);

    private void Exit() => OnExit?.Invoke(this);
}

public abstract class BuyZoneView : Initiable<BuyZoneModel>;
