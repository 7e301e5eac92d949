/*
 * Drives the animators of a list from one endless routine. StartAnimation replaces a running
 * routine; StopAnimation, also called on disable, ends it and then stops each animator, because
 * their bounces run on tweens of their own.
 */
namespace Game.Components;

/// <summary>Bounces several offers one after the other, over and over. Delays are real seconds.</summary>
public sealed class ProposeBounceGroup : Component
{
    [Authored, FillsItself] private readonly List<ProposeBounceAnimator> _proposeAnimator = [];
    [Authored] private readonly float _startDelay = 1;
    [Authored] private readonly float _perProposeDelay = 0.5f;
    [Authored] private readonly float _perLoopDelay = 2;
    [Authored] private readonly bool _isOnEnable;

    private Routine? _groupAnimation;

    public void StartAnimation()
    {
        Stop(_groupAnimation);
        _groupAnimation = Run(Bounce());
    }

    public void StopAnimation()
    {
        Stop(_groupAnimation);

        foreach (var offer in _proposeAnimator)
            offer.Stop();
    }

    protected override void OnEnable()
    {
        if (_isOnEnable)
            StartAnimation();
    }

    protected override void OnDisable() => StopAnimation();

    private IEnumerator<Wait> Bounce()
    {
        yield return Wait.RealSeconds(_startDelay);

        while (true)
        {
            // With three offers and the default delays, they play at 1, 1.5 and 2 seconds, and the
            // next round begins at 2 + 0.5 + 2 = 4.5.
            for (var i = 0; i < _proposeAnimator.Count; i++)
            {
                _proposeAnimator[i].Play();
                yield return Wait.RealSeconds(_perProposeDelay);
            }

            // With an empty list this is the only pause in the loop.
            yield return Wait.RealSeconds(_perLoopDelay);
        }
    }
}
