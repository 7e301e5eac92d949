namespace Game.Entity;

/// <summary>Hears from the figure when its moves have come so far. Put it beside the animator.</summary>
public sealed class AnimationEventsEnemyView : GeneralEnemyView
{
    /// <summary>A blow lands.</summary>
    public void CallAttackedEvent() => Model.CallTargetAttackedEvent();

    public void CallAttackCompleteEvent() => Model.CallCharacterAttackCompleteEvent();

    public void CallAppearedEvent() => Model.CallAppearedEvent();
}
