namespace Game.Entity;

/// <summary>Keeps an object as wide as the turret's range, which grows with its level. The range tile and a zone's triggers and effects hang below it.</summary>
public sealed class ReachTurretView : GeneralTurretView
{
    /// <summary>Modelled with a radius of one metre.</summary>
    [Authored] private readonly Transform _reach = null!;

    /// <summary>Off for the kinds whose range perks don't change.</summary>
    [Authored] private readonly bool _growsWithPerks = true;

    public override void OnInitializing() => Fit();

    protected override void OnAfterFrame() => Fit();

    private void Fit()
    {
        var radius = _growsWithPerks ? Model.Range : Model.GeneralData.Overlap.OverlapRadius;

        if (_reach.LocalScale.X != radius)
            _reach.LocalScale = new Vector3(radius, 1, radius);
    }
}
