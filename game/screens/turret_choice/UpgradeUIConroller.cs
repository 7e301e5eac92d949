namespace Game.UI;

/// <summary>Offers the turrets of a paid build site. The game stands still meanwhile, so all of this screen moves in real time.</summary>
public sealed class UpgradeUIConroller : BaseController<UpgradeUIModel, UpgradeUIView>
{
    public int ID => model.ID;

    public void Init(int id) => model.SetID(id);

    public void SetChoices(IReadOnlyList<BaseTurretData> datas) => model.CallChoiceSetEvent(datas);

    public void Appear() => model.CallAppearEvent();

    public void TurretSelectHandTutorial() => model.CallTurretSelectHandTutorialEvent();

    public void TurretGetHandTutorial() => model.CallTurretGetHandTutorialEvent();

    public void HandTutorialDeactivate() => model.CallHandTutorialDeactivateEvent();
}

public abstract class UpgradeUIView : Initiable<UpgradeUIModel>;
