namespace Game.Entity;

public sealed class MotorbikeModel : VehicleModel
{
    private IPerkBonusProvider? _perkBonusProvider;
    private Timer? _immortality;
    private bool _isStarting;

    /// <summary>Nothing hurts the motorbike until the timer is over, and a moment longer.</summary>
    public event Action<Timer>? OnImmortalityStart;
    public event Action? OnImmortalityOver;

    /// <summary>The motorbike can be hurt again.</summary>
    public event Action? OnImmortalityComplete;

    /// <summary>One component answers whether somebody would ride along now.</summary>
    public Func<bool>? HasRider { get; set; }

    /// <summary>What the player has to achieve before each leg of its route, in their order. Saves count those that are done.</summary>
    [Authored]
    public List<MotionRequirment> MotionRequirment { get; private set; } = [];

    public override int MaxHealth => _perkBonusProvider?.ModifyMaxTransportHPByPerks(Data.Health) ?? Data.Health;

    public void Initialize(IPerkBonusProvider perkBonusProvider)
    {
        _perkBonusProvider = perkBonusProvider;
        _immortality = null;
        StartLife();

        _isStarting = true;
        InitializerMotionEvents();
        _isStarting = false;
    }

    public override void CallReceiveDamageEvent(int damage)
    {
        if (_immortality is null)
            base.CallReceiveDamageEvent(damage);
    }

    public void CallImmortalityStartEvent(World world, TimeSpan duration)
    {
        if (_immortality is not null)
            return;

        _immortality = new Timer(world, duration);
        _immortality.OnComplete += CallImmortalityOverEvent;
        _immortality.PlayTimer();
        OnImmortalityStart?.Invoke(_immortality);
    }

    public void CallImmortalityOverEvent() => OnImmortalityOver?.Invoke();

    /// <summary>For the flash that ends its immortality: it should be seen before the next blow counts.</summary>
    public void CallImmortalityCompleteEvent()
    {
        _immortality = null;
        OnImmortalityComplete?.Invoke();
    }

    /// <summary>For a vehicle that comes back: while it was hidden, no flash could end its immortality.</summary>
    public void CompleteMissedImmortality()
    {
        if (_immortality?.TimeLeft == 0)
            CallImmortalityCompleteEvent();
    }

    public void InitializerMotionEvents()
    {
        if (MotoSaveHandler.ProgressIndex >= MotionRequirment.Count)
            return;

        var next = MotionRequirment[MotoSaveHandler.ProgressIndex];
        next.OnMotionEventCompleted += OnMotionEventCompleted;
        next.Start();
    }

    /// <summary>The next leg is waited for while the vehicle still rides this one.</summary>
    public void OnMotionEventCompleted()
    {
        var met = MotionRequirment[MotoSaveHandler.ProgressIndex];

        // All legs but the first end on the pad where they began. The motorbike leaves them out rather than ride alone. Nor does
        // it ride for what the start itself achieves, which mends a gate that was only paid.
        if (!_isStarting && (MotoSaveHandler.ProgressIndex == 0 || HasRider?.Invoke() != false))
            CallMotionStartEvent();
        else
            StandAtStop(MotoSaveHandler.ProgressIndex);

        met.OnMotionEventCompleted -= OnMotionEventCompleted;
        met.Complete();
        MotoSaveHandler.SaveProgress();
        InitializerMotionEvents();
    }
}
