namespace Game.UI;

public interface IAnimatable
{
    void PlayAnimation(Action? onAnimationEndCallback = null);

    /// <summary>Stops where it stands, and never calls back.</summary>
    void StopAnimation();

    /// <summary>Jumps to the end values without calling back.</summary>
    void OnDisabled();
}
