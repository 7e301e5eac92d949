/*
 * Sets up the boost station with ZoneProcess as its single state.
 */
namespace Game.Entity;

public sealed class StateSwitchBoostView : ZoneStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() => [new(new ProcessBoostState((BoostTurretModel)Model, this), TurretState.ZoneProcess)];
}
