/*
 * Cuts the holes for the enemies' present places, shows the lesson and switches the gun's object
 * on. The gun's AI is still disabled, so the touch that ends the lesson fires nothing during it.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Shows how to aim until the first touch.</summary>
public sealed class AimTutorial_SceneState(AimTutorialUI aimTutorialUI, MinigunController minigun) : BaseState
{
    public bool IsComplete { get; private set; }

    public override void OnEnter()
    {
        aimTutorialUI.Setup();
        aimTutorialUI.Show();
        minigun.Object.SetActive(true);
    }

    public override void Update()
    {
        if (IsComplete || !minigun.IsAim)
            return;

        aimTutorialUI.Hide();
        IsComplete = true;
    }
}
