using System.Diagnostics.CodeAnalysis;

namespace Game.NPCs;

/// <summary>Scripts a figure or a prop: runs its steps one after the other, once, from the start of its object on.</summary>
public sealed class CutBehaviourController : Component
{
    /// <summary>An empty entry ends the chain, like the end of the list.</summary>
    [Authored] private readonly List<BaseCutBehaviour?> _cuts = [];

    private BaseCutBehaviour? _currentCutBehaviour;
    private int _cutIndex;

    /// <summary>Begins with the first step. A step that is running is ended.</summary>
    public void InitializeBehaviour() => ApplyBehaviour(0);

    public bool TryGetCutBehaviour(int index, [NotNullWhen(true)] out BaseCutBehaviour? behaviour) =>
        (behaviour = _cuts.ElementAtOrDefault(index)).IsAlive();

    public MotionCutBehaviour AddMotionBehaviour() => AddBehaviour<MotionCutBehaviour>();

    public AnimationCutBehaviour AddAnimationBehaviour() => AddBehaviour<AnimationCutBehaviour>();

    protected override void OnStart() => InitializeBehaviour();

    private T AddBehaviour<T>() where T : BaseCutBehaviour, new()
    {
        var behaviour = Object.Add<T>();
        _cuts.Add(behaviour);
        return behaviour;
    }

    private void NextBehaviour() => ApplyBehaviour(_cutIndex + 1);

    private void ApplyBehaviour(int index)
    {
        _currentCutBehaviour?.OnComplete -= NextBehaviour;
        _currentCutBehaviour?.Exit();
        _cutIndex = index;

        if (!TryGetCutBehaviour(index, out _currentCutBehaviour))
            return;

        _currentCutBehaviour.OnComplete += NextBehaviour;
        _currentCutBehaviour.Apply();
    }
}
