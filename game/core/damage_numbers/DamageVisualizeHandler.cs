namespace Game.Entity;

/// <summary>
/// Shows floating numbers for damage and healing. It owns a few that take turns: in a hail of bullets, the newest
/// number takes the place of the oldest.
/// </summary>
public sealed class DamageVisualizeHandler : Component
{
    [Authored, FillsItself] private readonly DamageVisualizerCanvas _canvas = null!;
    [Authored, FillsItself] private readonly VisualizerParent _visualizerParent = null!;

    /// <summary>Of the owner's losses, if they are to look different from what he deals.</summary>
    [Authored] private readonly Color? _damageColor;

    private readonly Queue<DamageVisualizer> _damageVisualizers = [];

    private static EnemyDamageVisualizingConfig Settings => GameConfig.Instance.Enemy.DamageVisualizing;

    /// <summary>Its owner calls this once, before the first hit.</summary>
    public void Initialize()
    {
        foreach (var number in new FabricaMethod().GetObjects(Settings.DamageVisualizerPrefab, Settings.QueueCapacity))
        {
            number.Transform.SetParent(_visualizerParent.GetTransform(), keepWorldPose: false);
            number.Object.SetActive(false);
            number.Disappeared += HideCanvasAfterLast;
            _damageVisualizers.Enqueue(number);
        }

        _canvas.Object.SetActive(false);
    }

    /// <param name="worldPosition">Without it, the number shows at its own place in the canvas.</param>
    public void VisualizeDamage(int damageValue, Vector3 worldPosition = default) =>
        Show(AmountTexts.Loss(damageValue), worldPosition)?.PlayDefaultAnimation(_damageColor);

    public void VisualizeHealing(int value, Vector3 worldPosition = default) =>
        Show(AmountTexts.Gain(value), worldPosition)?.PlayDefaultAnimation();

    public void VisualizerCritDamage(int damageValue, Vector3 worldPosition = default) =>
        Show(AmountTexts.Loss(damageValue), worldPosition)?.PlayCritAnimation();

    private DamageVisualizer? Show(string text, Vector3 worldPosition)
    {
        if (!_damageVisualizers.TryDequeue(out var number))
            return null;

        _damageVisualizers.Enqueue(number);
        _canvas.Object.SetActive(true);

        var settings = Settings;
        var (x, y) = (settings.StartXOffset, settings.StartYOffset);
        var start = new Vector3(World.Random.Range(x.X, x.Y), World.Random.Range(y.X, y.Y), 0);
        number.Show(text, start, settings.StartRotationRange * World.Random.Sign());

        if (!worldPosition.IsNear(Vector3.Zero))
            number.Transform.Position = worldPosition;

        return number;
    }

    private void HideCanvasAfterLast()
    {
        foreach (var number in _damageVisualizers)
        {
            if (number.Object.IsSwitchedOn)
                return;
        }

        _canvas.Object.SetActive(false);
    }
}

/// <summary>The canvas of the numbers; off while there are none.</summary>
public sealed class DamageVisualizerCanvas : Component;
