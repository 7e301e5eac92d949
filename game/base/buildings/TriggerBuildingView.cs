/*
 * Links the trigger's OnEnter and OnExit to the model's calls, which raise the events that the
 * building's other views hear, such as the one that fades the shell.
 */
namespace Game.Entity;

/// <summary>Tells the building when the character walks in or out.</summary>
public sealed class TriggerBuildingView : BuildingView
{
    [Authored, FillsItself] private readonly BuildingTrigger _buildingTrigger = null!;

    public override void OnSubscribeEvents()
    {
        _buildingTrigger.OnEnter += Model.CallCharacterEnterEvent;
        _buildingTrigger.OnExit += Model.CallCharacterExitEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        _buildingTrigger.OnEnter -= Model.CallCharacterEnterEvent;
        _buildingTrigger.OnExit -= Model.CallCharacterExitEvent;
    }
}
