/*
 * Holds the id and the turret list last handed to it, for others to read.
 */
namespace Game.UI;

/// <summary>Offers the turrets that fit on a building site.</summary>
public sealed class UpgradeUIConroller : Component
{
    public int ID { get; private set; }

    public IReadOnlyList<BaseTurretData> Choices { get; private set; } = [];

    public void Init(int id) => ID = id;

    /// <summary>
    /// Keeps the caller's list, not a copy, so later changes to it show in Choices.
    /// </summary>
    public void SetChoices(IReadOnlyList<BaseTurretData> datas) => Choices = datas;

    public void Appear() { }

    public void TurretSelectHandTutorial() { }

    public void HandTutorialDeactivate() { }

    public void TurretGetHandTutorial() { }
}
