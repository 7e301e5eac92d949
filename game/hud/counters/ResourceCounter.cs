/*
 * Shows one resource's icon and count, and is reused through a pool. InitializeData fills it after
 * it is taken, and Clear empties Data before it goes back, so that a search by ID cannot match a
 * resting counter.
 */
namespace Game.UI;

/// <summary>How much the player has of a resource.</summary>
public sealed class ResourceCounter : Component
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _counter = null!;

    private Tween _bounce;

    /// <summary>Nothing while the counter rests in its pool.</summary>
    public ResourcesSaveData? Data { get; set; }

    public void InitializeData(ResourceData data, ResourcesSaveData saveData, Transform parent)
    {
        Data = saveData;
        _icon.Sprite = data.Icon;
        SetNumber(saveData.Count);

        if (Transform.Parent != parent)
            Transform.SetParent(parent);

        // Comes after SetParent, because the index counts among the children of the present
        // parent.
        SetAsFirstSibling();
    }

    public void SetNumber(int number) => _counter.Text = number.ToText();

    public void SetAsFirstSibling() => Transform.SiblingIndex = 0;

    public void Clear() => Data = null;

    public void PlayBounceAnimation()
    {
        var settings = GameConfig.Instance.UI.InGame;
        _bounce.Complete();
        Transform.LocalScale = Vector3.One;
        _bounce = Transform.TweenScale(1 + settings.CounterScalingCoef, settings.CounterScalingDuration)
            .Ease(settings.CounterScalingCurve)
            .Loops(2, LoopKind.Yoyo);
    }

    /// <summary>
    /// Ends a bounce under way, so that it does not run on in the pool.
    /// </summary>
    protected override void OnDisable() => _bounce.Complete();
}
