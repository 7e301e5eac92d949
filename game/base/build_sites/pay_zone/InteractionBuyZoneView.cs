namespace Game.Entity;

/// <summary>Reports the character once he stands still inside, so that running across the mark costs nothing. Put it beside the trigger.</summary>
public sealed class InteractionBuyZoneView : BuyZoneView
{
    [Authored, FillsItself] private readonly Collider _collider = null!;

    /// <summary>The character, while he is inside and has not stopped yet.</summary>
    private CharacterController? _character;

    public override void OnSubscribeEvents()
    {
        Model.OnShow += OnShow;
        Model.OnHide += OnHide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnShow;
        Model.OnHide -= OnHide;
        StopWaiting();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<CharacterController>() is not { } character)
            return;

        StopWaiting();

        // The last step may carry him in after he has stopped, and the zone may appear under his feet.
        if (!character.IsMoving)
        {
            Model.CallEnterEvent();
            return;
        }

        _character = character;
        _character.OnCharacterStoped += OnCharacterStoped;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Get<CharacterController>() is null)
            return;

        StopWaiting();
        Model.CallExitEvent();
    }

    private void OnCharacterStoped()
    {
        StopWaiting();
        Model.CallEnterEvent();
    }

    private void OnShow() => _collider.Enabled = true;

    /// <summary>A trigger that is switched off reports no exit.</summary>
    private void OnHide()
    {
        _collider.Enabled = false;
        StopWaiting();
    }

    private void StopWaiting()
    {
        _character?.OnCharacterStoped -= OnCharacterStoped;
        _character = null;
    }
}
