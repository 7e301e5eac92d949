/*
 * Animates the ring's scale and its turning on events of the VisionZoneModel. The two use separate
 * tweens, so either can be restarted or killed without touching the other.
 */
namespace Game.Entity;

/// <summary>Lets the ring around the character grow, turn and shrink.</summary>
public sealed class AnimationCharacterTileView : VisionZoneView
{
    private Tween _rotateAround;
    private Tween _appearance;
    private Vector3 _tileDefaultScale;

    private static CharacterTileConfig Tile => GameConfig.Instance.Character.Tile;

    /// <summary>
    /// Read once, before OnAppear sets the scale to zero; a later reading could catch a half-grown
    /// ring.
    /// </summary>
    public override void OnInitializing() => _tileDefaultScale = Transform.LocalScale;

    public override void OnSubscribeEvents()
    {
        Model.OnRotateAroundStart += OnRotateAroundStart;
        Model.OnRotateAroundComplete += OnRotateAroundComplete;
        Model.OnAppear += OnAppear;
        Model.OnDisappear += OnDisappear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnRotateAroundStart -= OnRotateAroundStart;
        Model.OnRotateAroundComplete -= OnRotateAroundComplete;
        Model.OnAppear -= OnAppear;
        Model.OnDisappear -= OnDisappear;
    }

    private void OnRotateAroundStart()
    {
        _rotateAround.Kill();
        // Each endless loop adds 180 degrees to the last, so two loops make a full turn. Only Kill
        // ends it.
        _rotateAround = Transform.TweenLocalAngles(new Vector3(0, 180, 0), Tile.RotationAroundDuration, Turning.AddLocal)
            .Ease(Tile.RotationAroundCurve)
            .Loops(-1, LoopKind.Incremental);
    }

    private void OnRotateAroundComplete() => _rotateAround.Kill();

    private void OnAppear()
    {
        _appearance.Kill();
        Transform.LocalScale = Vector3.Zero;
        _appearance = Transform.TweenScale(_tileDefaultScale, Tile.AppearDuration).Ease(Tile.AppearCurve);
    }

    private void OnDisappear(Action? onComplete)
    {
        // Shrinks from whatever size the ring has reached. Killing the running tween first keeps
        // growth and shrinkage from competing for the scale.
        _appearance.Kill();
        _appearance = Transform.TweenScale(0, Tile.DisappearDuration).Ease(Tile.DisappearCurve).OnDone(onComplete);
    }
}
