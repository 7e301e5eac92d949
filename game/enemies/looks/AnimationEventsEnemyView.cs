namespace Game.Entity;

/// <summary>
/// Passes on what the clips of the enemy's animator call, such as the moment of a blow. Put it beside the animator.
/// </summary>
public sealed class AnimationEventsEnemyView : GeneralEnemyView
{
    /// <summary>A blow lands.</summary>
    public void CallAttackedEvent() => Model.CallTargetAttackedEvent();

    public void CallAttackCompleteEvent() => Model.CallCharacterAttackCompleteEvent();

    public void CallAppearedEvent() => Model.CallAppearedEvent();
}
