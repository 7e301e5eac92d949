/*
 * Picks a DestructionLevel from the health percentage and puts its mesh on the receiver. Initial
 * health and repair look up the level for 100, while health updates look up the current value.
 * Show remembers the level, which lets later updates within its range pass without a new mesh or
 * stage event.
 */
namespace Game.Entity;

/// <summary>Swaps the vehicle's model for the one that fits its health. Stage 0 is the first look of the sequence.</summary>
public sealed class MeshReplacerBaseView : MotorbikeView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshReceiver = null!;
    [Authored] private readonly DestructionSequence _sequence = null!;

    private DestructionLevel? _currentDestructionLevel;

    public override void OnSubscribeEvents()
    {
        Model.OnHealthInit += ShowWhole;
        Model.OnHealthUpdate += OnHealthUpdate;
        Model.OnRepair += ShowWhole;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthInit -= ShowWhole;
        Model.OnHealthUpdate -= OnHealthUpdate;
        Model.OnRepair -= ShowWhole;
    }

    private void ShowWhole()
    {
        if (_sequence.TryGetDestructionLevel(100, out var found))
            Show(found.Level!);
    }

    private void OnHealthUpdate(float percentage)
    {
        // The cast drops the fraction: 45.9 becomes 45, and 0.6 becomes 0, which shows the last
        // level without a stage event.
        var whole = (int)percentage;

        if (whole == 0)
        {
            Show(_sequence.GetLastLevel);
        }
        else if (_currentDestructionLevel?.IsInRange(whole) != true && _sequence.TryGetDestructionLevel(whole, out var found))
        {
            Show(found.Level!);
            Model.CallStageChangedEvent(found.Index);
        }
    }

    private void Show(DestructionLevel level)
    {
        _currentDestructionLevel = level;
        _meshReceiver.Model = level.LevelMesh;
    }
}
