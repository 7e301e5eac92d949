namespace Game.Config;

/// <summary>
/// How screens, panels and counters move. Times are seconds, scales multiples of the normal size, and offsets canvas
/// units.
/// </summary>
[Authored]
public sealed class UIConfig : Asset, IChecked
{
    public required ResourcesConfig Resources { get; set; }
    public required ChooseUIConfig Choose { get; set; }
    public required InGameConfig InGame { get; set; }
    public required TutorialUIBlock Tutorial { get; set; }
    public required TaskPanelBlock TaskPanel { get; set; }
    public required HealthBarBlock HealthBar { get; set; }
    public required BuyUIBlock BuyUI { get; set; }
    public required HandTutorialBlock HandTutorial { get; set; }
    public required FadeBlock Fade { get; set; }
    public required DamageBlock Damage { get; set; }
    public required CutsceneUIBlock Cutscene { get; set; }
    public required RequestWindowBlock RequestWindow { get; set; }
    public required FixPanelConfig FixPanel { get; set; }

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Resources.MaxRoundSpawnCount, "resources never arrive");
        check.IsAbove0(Resources.PayMotionSpeed, "payments never arrive");
        check.IsAbove0(Resources.PayDistanceComplete, "payments never arrive");
    }
}

/// <summary>Colours of a price that the player can pay, or can't.</summary>
[Authored]
public sealed class WorkshopConfig : Asset
{
    public required Color ResourceEnough { get; set; }
    public required Color ResourceNotEnough { get; set; }
}
