namespace Game.Core;

/// <summary>
/// A beam from its own place straight ahead. It swells when it appears and thins out when it goes, also while the game is
/// paused.
/// </summary>
public sealed class TurretLazerVFX : Switchable
{
    private const float _lazerMotionDuration = 2;
    private const int _lazerMotionLoops = 8;

    /// <summary>The beam, and perhaps a bright core inside it.</summary>
    [Authored, FillsItself]
    private readonly List<LineRenderer> _laserLines = [];

    private float[][] _laserWidthKeys = [];
    private float _width = 1;
    private Tween _appearance;
    private Tween _lazerMotionTween;
    private Action? _deactivate;

    private static RayTurretBlock Settings => GameConfig.Instance.Turret.Ray;

    /// <summary>Remembers how wide the beam is meant to be.</summary>
    public void Init() => _laserWidthKeys = [.. _laserLines.Select(line => line.Widths.ToArray())];

    /// <summary>The point of the beam that is as far away as a point of the world.</summary>
    public Vector3 ConvertToLocalWorld(Vector3 point) => new(0, 0, Transform.PointFromWorld(point).Z);

    public void UpdateLaser(Vector3 lastPoint)
    {
        foreach (var line in _laserLines)
            (line.From, line.To) = (Vector3.Zero, lastPoint);
    }

    public void Appear()
    {
        SetWidth(this, 0);
        TweenWidth(1);
    }

    /// <summary>Switches the beam off in the end.</summary>
    public void Disappear() => TweenWidth(0).OnDone(_deactivate ??= Deactivate);

    /// <summary>Lets the beam of a preview glimmer for a while.</summary>
    public void PreviewLazerMotion()
    {
        _lazerMotionTween.Complete();
        _lazerMotionTween = _laserLines[0].TweenColor(Color.White, _lazerMotionDuration / _lazerMotionLoops)
            .Loops(_lazerMotionLoops, LoopKind.Yoyo)
            .Real();
    }

    private Tween TweenWidth(float to)
    {
        _appearance.Kill();
        return _appearance = World.Tweens.Value(this, static beam => beam._width, SetWidth, to, Settings.AppearanceDuration)
            .Ease(Settings.AppearanceCurve)
            .Real();
    }

    private static void SetWidth(TurretLazerVFX beam, float width)
    {
        beam._width = width;

        for (var i = 0; i < beam._laserWidthKeys.Length; i++)
        {
            for (var key = 0; key < beam._laserWidthKeys[i].Length; key++)
                beam._laserLines[i].Widths[key] = beam._laserWidthKeys[i][key] * width;
        }
    }
}
