namespace Game.UI;

/// <summary>Flies an icon to where it belongs, and credits what it carries.</summary>
public sealed class AnimationResourceVisualizerView : ResourceVisualizerView
{
    private Tween _seq;
    private Tween _chase;
    private Action? _credit;
    private Action? _land;

    private static ResourcesConfig Settings => GameConfig.Instance.UI.Resources;

    private UiRect _rect => (UiRect)Transform;

    public override void OnSubscribeEvents()
    {
        Model.ToDefault += ToDefault;
        Model.OnMoveTo += OnMoveTo;
        Model.OnConvertedMoveTo += OnConvertedMoveTo;
        Model.OnRadiusMoveTo += OnRadiusMoveTo;
        Model.OnRadiusWorldMoveTo += OnRadiusWorldMoveTo;
        Model.OnGemsTo += OnGemsTo;
        Model.OnMoveToWolrdTarget += OnMoveToWolrdTarget;
        Model.OnImmediatelyComplete += OnImmediatelyComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.ToDefault -= ToDefault;
        Model.OnMoveTo -= OnMoveTo;
        Model.OnConvertedMoveTo -= OnConvertedMoveTo;
        Model.OnRadiusMoveTo -= OnRadiusMoveTo;
        Model.OnRadiusWorldMoveTo -= OnRadiusWorldMoveTo;
        Model.OnGemsTo -= OnGemsTo;
        Model.OnMoveToWolrdTarget -= OnMoveToWolrdTarget;
        Model.OnImmediatelyComplete -= OnImmediatelyComplete;
    }

    /// <summary>The scene may end before the icon lands. What it carries has left its place already, and must not get lost.</summary>
    public override void OnInitedDisable()
    {
        _seq.Kill();
        _chase.Kill();
        Credit();
    }

    protected override void OnPause() => Credit();

    protected override void OnQuit() => Credit();

    private void ToDefault()
    {
        _seq.Kill();
        _rect.LocalScale = new Vector3(Settings.DefaultScale);
    }

    private void OnMoveTo(Vector3 target)
    {
        var way = Bow(_rect.LocalPosition, target, Settings.DurationPerMotion);
        _seq.Kill();
        _credit = AddToWallet;
        _seq = World.Tweens.Sequence().Append(way).Append(LandingPop()).After(Settings.FlickMotionDelay).OnDone(_land ??= Land);
    }

    private void OnConvertedMoveTo(Vector3 target)
    {
        _seq.Kill();
        _credit = AddToWallet;
        var start = new Vector3(_rect.AnchoredPosition, 0) + Scatter();
        var burst = _rect.TweenAnchored(new Vector2(start.X, start.Y), Settings.RoundSpawnRadiusDuration);
        _seq = Burst(burst).Append(Bow(start, target, Settings.DurationPerConvertedMotion)).Append(LandingPop()).OnDone(LandInFullSize);
    }

    private void OnRadiusMoveTo(Vector3 start, Vector3 target, float delay)
    {
        _seq.Kill();
        var burst = BurstFrom(start);
        _seq = Burst(burst).Wait(delay).Append(Leg(_rect.TweenPosition(target, Settings.RoundSpawnMotionDuration))).OnDone(LandInFullSize);
    }

    private void OnRadiusWorldMoveTo(Vector3 start, Vector3 target, float delay)
    {
        _seq.Kill();
        var burst = BurstFrom(start);
        var leg = _rect.TweenAnchored(new Vector2(target.X, target.Y), Settings.RoundSpawnMotionDuration);
        _seq = Burst(burst).Wait(delay).Append(Leg(leg)).OnDone(LandInFullSize);
    }

    private void OnGemsTo(Vector3 start, Vector3 target, float delay)
    {
        _seq.Kill();
        _rect.Position = start;
        var burst = _rect.TweenPosition(start + Scatter(), Settings.RoundSpawnRadiusDuration);
        var leg = _rect.TweenPosition(target, Settings.RoundSpawnMotionDuration);
        _seq = Burst(burst).Wait(delay).Append(Leg(leg)).OnDone(LandInFullSize).Real();
    }

    private void OnMoveToWolrdTarget(Transform target, Canvas canvas, UpgradePointModel site, int progress)
    {
        var (settings, resource) = (Settings, Model.Resource.Data);
        var goal = Converter.ConvertWorldPositionToCanvas(target.Position, canvas.Rect);
        var start = _rect.AnchoredPosition;
        var side = World.Random.Range((start.X + goal.X) / 2, (canvas.Size.X - _rect.Width) / 2);

        _seq.Kill();
        _credit = () => site.AddProgress(resource, progress);
        _rect.TweenScale(settings.DefaultScale, settings.StartPayScaleDuration, from: 0).Ease(settings.StartPayScaleCurve);
        _chase = _rect.TweenAnchored(new Vector2(side, (start.Y + goal.Y) / 2), settings.StartPayMotionDuration).Ease(settings.StartPayMotionCurve).OnDone(Chase);

        void Chase() => _chase = _rect.TweenChase(FindGoal, settings.PayMotionSpeed, settings.PayDistanceComplete).OnDone(Pop);

        void Pop() => _chase = _rect.TweenScale(settings.CompletePayScale, settings.CompletePayScaleDuration).Ease(settings.CompletePayScaleCurve).OnDone(OnPayComplete);

        Vector3 FindGoal() => goal = target.IsAlive() ? Converter.ConvertWorldPositionToCanvas(target.Position, canvas.Rect) : goal;
    }

    private void OnPayComplete()
    {
        // The site may open a screen when it is paid. By then the icon is home.
        var credit = _credit;
        _credit = null;
        Model.CallMotionCompleteEvent();
        credit?.Invoke();
    }

    private void OnImmediatelyComplete()
    {
        _seq.Complete();
        _rect.LocalScale = new Vector3(Settings.DefaultScale);
    }

    private void LandInFullSize()
    {
        _rect.LocalScale = Vector3.One;
        Land();
    }

    private void Land()
    {
        Credit();
        Model.CallMotionCompleteEvent();
    }

    private void Credit()
    {
        var credit = _credit;
        _credit = null;
        credit?.Invoke();
    }

    private void AddToWallet() => ResourcesSaveHandler.AddResource(Model.Resource.Data, Model.Resource.Capacity);

    /// <summary>A way that bulges upwards, the quicker the shorter.</summary>
    private Tween Bow(Vector3 start, Vector3 target, float secondsPerUnit)
    {
        var settings = Settings;
        var middle = ((start + target) / 2) + new Vector3(0, World.Random.Range(settings.MotionOffset.X, settings.MotionOffset.Y), 0);
        var length = Vector3.Distance(start, middle) + Vector3.Distance(middle, target);
        var seconds = Math.Clamp(secondsPerUnit * length, settings.MotionDurationRange.X, settings.MotionDurationRange.Y);
        return _rect.TweenLocalPath([middle, target], seconds).Ease(settings.MotionCurve);
    }

    private Tween LandingPop() => _rect.TweenScale(Settings.ScaleValue, Settings.ScaleDuration).Ease(Settings.ScaleCurve);

    private static Tween Leg(Tween motion) => motion.Ease(Settings.MotionCurve);

    private Tween BurstFrom(Vector3 start)
    {
        var place = start + Scatter();
        _rect.AnchoredPosition = new Vector2(start.X, start.Y);
        return _rect.TweenAnchored(new Vector2(place.X, place.Y), Settings.RoundSpawnRadiusDuration);
    }

    private Sequence Burst(Tween motion)
    {
        var settings = Settings;
        return World.Tweens.Sequence()
            .Append(motion.Ease(settings.RoundSpawnRadiusCurve))
            .Join(_rect.TweenScale(settings.RoundSpawnToScale, settings.RoundSpawnRadiusDuration, settings.RoundSpawnFromScale).Ease(settings.RoundSpawnRadiusCurve));
    }

    private Vector3 Scatter()
    {
        var radius = Settings.RoundSpawnRadius;
        return new Vector3(World.Random.Range(-radius, radius), World.Random.Range(-radius, radius), 0);
    }
}
