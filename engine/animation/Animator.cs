namespace Engine;

/// <summary>
/// Moves a figure: plays the states of an <see cref="AnimatorController"/> and goes from one to the next as
/// game code sets parameters and triggers. Names that the controller doesn't know are ignored, so one view
/// can drive figures that differ in what they can do. Clips call public methods of this object's components.
/// The model stands on the same object or below it.
/// </summary>
public sealed class Animator : Component, IChecked
{
    private AnimatorController? _controller;
    private Parameters _parameters = new(null);
    private LayerPlayer[] _layers = [];
    private CallList? _calls;
    private Puppet? _puppet;
    private int _beginnings;

    /// <summary>The states, layers and parameters, from content/animators. A new one begins at its first states.</summary>
    [Authored]
    public AnimatorController? Controller
    {
        get => _controller;
        set
        {
            if (_controller == value)
                return;

            _controller = value;
            _parameters = new Parameters(value?.Parameters);
            _layers = [.. (value?.Layers ?? []).Select(plan => new LayerPlayer(plan))];
            _calls = null;
            _puppet = null;
        }
    }

    /// <summary>1 is the pace at which the clips were made; 0 stands still.</summary>
    [Authored]
    public float Speed { get; set; } = 1;

    /// <summary>Plays on while the game is paused.</summary>
    [Authored]
    public bool UsesRealTime { get; set; }

    internal List<BoneSocket> Sockets { get; } = [];

    internal List<Limb> Limbs { get; } = [];

    /// <summary>Has been advanced at least once since it was switched on.</summary>
    internal bool HasMoved { get; private set; }

    /// <summary>Sets a number. With a time to settle, the value glides there and has covered two thirds by then.</summary>
    public void Set(string parameter, float value, float settleSeconds = 0) => _parameters.Set(parameter, value, settleSeconds);

    public void Set(string parameter, int value) => _parameters.Set(parameter, value, 0);

    public void Set(string parameter, bool value) => _parameters.Set(parameter, value ? 1 : 0, 0);

    /// <summary>A parameter's present value; 0 for an unknown name. Flags and waiting triggers are 1.</summary>
    public float Get(string parameter) => _parameters.Get(parameter);

    /// <summary>Sets a trigger. It waits for a transition that wants it, and is used up by it. A signal waits for one frame only.</summary>
    public void Trigger(string name) => _parameters.Set(name, 1, 0);

    /// <summary>Takes back a trigger that still waits.</summary>
    public void Cancel(string trigger) => _parameters.Set(trigger, 0, 0);

    /// <summary>How much of a layer shows over those below it, from 0 to 1. Its clips make their calls even at 0.</summary>
    public void SetWeight(int layer, float weight)
    {
        if (layer < _layers.Length)
            _layers[layer].Weight = Math.Clamp(weight, 0, 1);
    }

    public float GetWeight(int layer) => layer < _layers.Length ? _layers[layer].Weight : 0;

    /// <summary>Jumps to a state, begun at a share (0 to 1) of its length.</summary>
    public void Play(string state, float from = 0, int layer = 0)
    {
        if (layer < _layers.Length)
            _layers[layer].Play(state, from, _controller!.Soften, silence: true);
    }

    /// <summary>Jumps to another moment of the present state, given as a share (0 to 1) of its length.</summary>
    public void Rewind(float to = 0, int layer = 0)
    {
        if (layer < _layers.Length)
            _layers[layer].Rewind(to);
    }

    /// <summary>Blends over to a state within so many seconds.</summary>
    public void Fade(string state, float seconds, int layer = 0)
    {
        if (layer < _layers.Length)
            _layers[layer].Play(state, 0, seconds, silence: false);
    }

    /// <summary>The name of the present state, or nothing without a controller or layer.</summary>
    public string StateOf(int layer = 0) => layer < _layers.Length ? _layers[layer].State : "";

    /// <summary>
    /// Puts parameters, triggers, states and layer weights back to their beginnings at once. What is set
    /// afterwards holds.
    /// </summary>
    public void Rebind()
    {
        _parameters.Reset();
        Begin(_controller?.Soften ?? 0);
    }

    /// <summary>
    /// Logic waits for the calls of clips, so a method that no component beside this one has is reported at load.
    /// </summary>
    void IChecked.Check(ContentCheck check)
    {
        foreach (var mistake in new CallList(this).Missing)
            check.That(false, nameof(Controller), mistake);
    }

    protected internal override void OnEnable() => World.Animation.Add(this);

    /// <summary>
    /// When the object is switched on again, it begins anew, but keeps its parameters. Where only the animator is switched
    /// off, the figure's <see cref="Limb"/>s take over.
    /// </summary>
    protected internal override void OnDisable()
    {
        World.Animation.Remove(this);
        HasMoved = false;
        _parameters.DropTriggers();
        Begin(0);

        if (Limbs.Count > 0 && Object.IsActive)
            World.Animation.Loosen(this);
    }

    /// <summary>Poses a figure that was switched on after this frame's update. Its clips move, and make calls, from the next frame on.</summary>
    internal void Advance(AnimationScratch scratch, bool isLate = false)
    {
        HasMoved = true;

        if (_controller is null)
            return;

        _calls ??= CallList.Prepare(this);
        var seconds = isLate ? 0 : Speed * (UsesRealTime ? World.Time.RealDelta : World.Time.FrameDelta);
        _parameters.Glide(seconds);
        scratch.Calls.Clear();

        foreach (var layer in _layers)
        {
            layer.Advance(seconds, _parameters.Values, scratch.UsedTriggers, scratch.Calls);
            _parameters.Raise(scratch.UsedTriggers, 1);
        }

        _parameters.Raise(scratch.UsedTriggers, 0);
        _parameters.DropSignals();
        scratch.UsedTriggers.Clear();
        MakeCalls(scratch.Calls);

        if (IsRunning)
            Show(scratch);
    }

    private void Show(AnimationScratch scratch)
    {
        if (_puppet is not { IsCurrent: true })
            _puppet = Puppet.Find(this);

        if (_puppet is { IsSeen: true })
            _puppet.Show(_layers, _parameters.Values, scratch);
    }

    private void MakeCalls(List<int> methods)
    {
        var beginning = _beginnings;

        // A call may rebind or switch off this very figure; its remaining calls are then dropped.
        for (var i = 0; i < methods.Count && beginning == _beginnings; i++)
            _calls!.Make(methods[i]);
    }

    private void Begin(float soften)
    {
        _beginnings++;

        foreach (var layer in _layers)
            layer.Reset(soften);
    }
}
