/*
 * Keeps two scene objects in opposite states, the wreck on after an explosion and the whole
 * motorbike on after a restore. Both handlers go through Show, where one flag sets both objects,
 * so they can't get out of step.
 */
namespace Game.Entity;

/// <summary>Swaps the motorbike for its wreck after the explosion.</summary>
public sealed class ModelSwitcherMotorbikeView : MotorbikeView
{
    [Authored] private readonly SceneObject _defaultMororbike = null!;
    [Authored] private readonly SceneObject _brokenMotorbike = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnExplosion += OnExplosion;
        Model.OnRestore += OnRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnExplosion -= OnExplosion;
        Model.OnRestore -= OnRestore;
    }

    private void OnExplosion() => Show(isBroken: true);

    private void OnRestore(bool isReview) => Show(isBroken: false);

    private void Show(bool isBroken)
    {
        _brokenMotorbike.SetActive(isBroken);
        _defaultMororbike.SetActive(!isBroken);
    }
}
