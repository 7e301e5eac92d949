/*
 * Moves one icon along the path that a model event asks for and reports the end through
 * CallMotionCompleteEvent. Flights to the wallet or to a building site first store a credit step
 * with Carry; Unload takes it out again, so it runs once, be it at landing, disable, pause or
 * quit. The radius and gem flights store none. Model.Resource must stay the same from Carry to
 * Unload, because both read it.
 */
namespace Game.UI;

/// <summary>Flies an icon to where it belongs, and credits what it carries.</summary>
public sealed class AnimationResourceVisualizerView : ResourceVisualizerView
{
    private Tween _seq;
    /// <summary>
    /// The current leg of a payment to a site; each leg starts the next when it is done. Other
    /// flights use _seq.
    /// </summary>
    private Tween _chase;
    /// <summary>
    /// Null while the icon carries nothing or after its units were credited.
    /// </summary>
    private Action? _credit;
    private Action _land = null!;
    private Action _landInFullSize = null!;
    private IconMotions _motions = null!;

    private static ResourcesConfig Settings => GameConfig.Instance.UI.Resources;

    private UiRect _rect => (UiRect)Transform;

    /// <summary>
    /// The two delegates are made once, so that a flight does not allocate new ones.
    /// </summary>
    public override void OnInitializing() => (_land, _landInFullSize, _motions) = (Land, LandInFullSize, new IconMotions(_rect));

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

    /// <summary>
    /// The flight may go on after a pause, but _credit is empty by then, so landing adds nothing
    /// twice.
    /// </summary>
    protected override void OnPause() => Credit();

    protected override void OnQuit() => Credit();

    private void ToDefault()
    {
        _seq.Kill();
        _rect.LocalScale = new Vector3(Settings.DefaultScale);
    }

    private void OnMoveTo(Vector3 target)
    {
        _seq.Kill();
        Carry(AddToWallet);
        _seq = World.Tweens.Sequence()
            .Append(_motions.Bow(_rect.LocalPosition, target, Settings.DurationPerMotion))
            .Append(_motions.LandingPop())
            .After(Settings.FlickMotionDelay)
            .OnDone(_land);
    }

    private void OnConvertedMoveTo(Vector3 target)
    {
        _seq.Kill();
        Carry(AddToWallet);
        // The burst is aimed at this point and the bow begins there, so the icon does not jump
        // between them.
        var start = new Vector3(_rect.AnchoredPosition, 0) + _motions.Scatter();
        _seq = _motions.BurstTo(start)
            .Append(_motions.Bow(start, target, Settings.DurationPerConvertedMotion))
            .Append(_motions.LandingPop())
            .OnDone(_landInFullSize);
    }

    private void OnRadiusMoveTo(Vector3 start, Vector3 target, float delay)
    {
        _seq.Kill();
        // Without Carry, this flight brings no units: landing only resets the scale and reports
        // the end.
        _seq = _motions.BurstFrom(start).Wait(delay).Append(_motions.WorldLeg(target)).OnDone(_landInFullSize);
    }

    private void OnRadiusWorldMoveTo(Vector3 start, Vector3 target, float delay)
    {
        _seq.Kill();
        _seq = _motions.BurstFrom(start).Wait(delay).Append(_motions.Leg(target)).OnDone(_landInFullSize);
    }

    private void OnGemsTo(Vector3 start, Vector3 target, float delay)
    {
        _seq.Kill();
        _seq = _motions.WorldBurstFrom(start).Wait(delay).Append(_motions.WorldLeg(target)).OnDone(_landInFullSize).Real();
    }

    private void OnMoveToWolrdTarget(Transform target, Canvas canvas, UpgradePointModel site, int progress)
    {
        var (settings, resource) = (Settings, Model.Resource.Data);
        var goal = Converter.ConvertWorldPositionToCanvas(target.Position, canvas.Rect);
        var start = _rect.AnchoredPosition;
        // Picks the X of a detour. With start 0, goal 100, a canvas 1080 wide and an icon 80 wide,
        // it falls between 50 and 500.
        var side = World.Random.Range((start.X + goal.X) / 2, (canvas.Size.X - _rect.Width) / 2);

        _seq.Kill();
        // The closure holds the site, resource and progress of this payment, so it reads nothing
        // from the model when it runs.
        Carry(() => site.AddProgress(resource, progress));
        _rect.TweenScale(settings.DefaultScale, settings.StartPayScaleDuration, from: 0).Ease(settings.StartPayScaleCurve);
        _chase = _rect.TweenAnchored(new Vector2(side, (start.Y + goal.Y) / 2), settings.StartPayMotionDuration).Ease(settings.StartPayMotionCurve).OnDone(Chase);

        void Chase() => _chase = _rect.TweenChase(FindGoal, settings.PayMotionSpeed, settings.PayDistanceComplete).OnDone(Pop);

        void Pop() => _chase = _rect.TweenScale(settings.CompletePayScale, settings.CompletePayScaleDuration).Ease(settings.CompletePayScaleCurve).OnDone(OnPayComplete);

        // Once the target is gone, the last known goal is kept, so the icon still arrives and the
        // payment is credited.
        Vector3 FindGoal() => goal = target.IsAlive() ? Converter.ConvertWorldPositionToCanvas(target.Position, canvas.Rect) : goal;
    }

    private void OnPayComplete()
    {
        // The site may open a screen when it is paid. By then the icon is home.
        var credit = Unload();
        Model.CallMotionCompleteEvent();
        credit?.Invoke();
    }

    private void OnImmediatelyComplete()
    {
        _seq.Complete();
        // Set after Complete, as the end of the sequence can leave another scale.
        _rect.LocalScale = new Vector3(Settings.DefaultScale);
    }

    private void LandInFullSize()
    {
        _rect.LocalScale = Vector3.One;
        Land();
    }

    private void Land()
    {
        // AddToWallet reads Model.Resource, so the credit comes before the report, after which the
        // icon may be given another load.
        Credit();
        Model.CallMotionCompleteEvent();
    }

    private void Carry(Action credit)
    {
        _credit = credit;
        // Matched by the EndFlight in Unload, which runs only if a credit was stored.
        ResourcesSaveHandler.BeginFlight(Model.Resource);
    }

    /// <summary>Returns the step that credits the icon's units, unless it has run already.</summary>
    private Action? Unload()
    {
        var credit = _credit;
        // Cleared before the credit runs, so a disable or pause that the credit causes finds
        // nothing to run again.
        _credit = null;

        if (credit is not null)
            ResourcesSaveHandler.EndFlight(Model.Resource);

        return credit;
    }

    private void Credit() => Unload()?.Invoke();

    private void AddToWallet() => ResourcesSaveHandler.AddResource(Model.Resource.Data, Model.Resource.Capacity);
}
