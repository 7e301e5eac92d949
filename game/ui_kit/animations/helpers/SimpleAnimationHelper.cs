/*
 * Forms a tree per family: animations register with the helper on their own object, and each
 * helper with the nearest one above. A call on a helper is passed down through ForEach, child
 * helpers first.
 */
namespace Game.UI;

/// <summary>Plays one family of animations: those on its object, and those of the helpers below it that have been active once.</summary>
public abstract class SimpleAnimationHelper<THelper> : Component, IAnimatable where THelper : SimpleAnimationHelper<THelper>
{
    protected readonly List<IAnimatable> myAnimations = [];
    protected readonly List<IAnimatable> childHelpers = [];

    private THelper? parentHelper;

    public abstract void PlayAnimation(Action? onAnimationEndCallback = null);

    public void StopAnimation() => ForEach(static item => item.StopAnimation());

    public void OnDisabled() => ForEach(static item => item.OnDisabled());

    public void RegisterOwnedAnimatable(IAnimatable animation) => myAnimations.Add(animation);

    public void UnregisterOwnedAnimatable(IAnimatable animation) => myAnimations.Remove(animation);

    protected override void OnCreate()
    {
        // Begins at the parent and stops at the first match, so a helper has one parent and isn't
        // played twice.
        for (var above = Transform.Parent; above is not null && parentHelper is null; above = above.Parent)
            parentHelper = above.Object.Get<THelper>();

        parentHelper?.childHelpers.Add(this);
    }

    protected override void OnDisable()
    {
        // Only a topmost helper jumps to the end values, and its call reaches those below.
        if (parentHelper is null)
            OnDisabled();
    }

    protected override void OnDestroy() => parentHelper?.childHelpers.Remove(this);

    /// <summary>
    /// The action must not register or unregister anything here, as List.ForEach throws when its
    /// list changes.
    /// </summary>
    protected void ForEach(Action<IAnimatable> action)
    {
        childHelpers.ForEach(action);
        myAnimations.ForEach(action);
    }
}
