namespace Game.UI;

/// <summary>A helper that tells when all its animations have ended.</summary>
public abstract class SimpleAnimationProcessableHelper<THelper> : SimpleAnimationHelper<THelper> where THelper : SimpleAnimationHelper<THelper>
{
    private ulong processGeneration;

    /// <summary>Plays everything. A run that a newer one has replaced never completes.</summary>
    protected void ProcessAction(Action? onCompleteAction)
    {
        var generation = ++processGeneration;

        // All are counted first, because a child helper without animations reports at once.
        IAnimatable[] items = [.. myAnimations, .. childHelpers];
        var left = items.Length;

        if (left == 0)
            onCompleteAction?.Invoke();

        foreach (var item in items)
            item.PlayAnimation(OnIAnimatableProcessed);

        void OnIAnimatableProcessed()
        {
            if (generation == processGeneration && --left == 0)
                onCompleteAction?.Invoke();
        }
    }
}
