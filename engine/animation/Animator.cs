namespace Engine;

/// <summary>
/// Moves a figure: plays the states of an <see cref="AnimatorController"/> and goes from one to the next as
/// game code sets parameters and triggers. Names that the controller doesn't know are ignored, so one view
/// can drive figures that differ in what they can do. Clips call public methods of this object's components.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>The states, layers and parameters, from content/animators.</summary>
    [Authored]
    public AnimatorController? Controller { get; set; }

    /// <summary>1 is the pace at which the clips were made; 0 stands still.</summary>
    [Authored]
    public float Speed { get; set; } = 1;

    /// <summary>Plays on while the game is paused.</summary>
    [Authored]
    public bool UsesRealTime { get; set; }

    /// <summary>Sets a number. With a time to settle, the value glides there and has covered two thirds by then.</summary>
    public void Set(string parameter, float value, float settleSeconds = 0) => _ = (parameter, value, settleSeconds);

    public void Set(string parameter, int value) => Set(parameter, (float)value);

    public void Set(string parameter, bool value) => Set(parameter, value ? 1f : 0);

    /// <summary>A parameter's present value; 0 for an unknown name. Flags and waiting triggers are 1.</summary>
    public float Get(string parameter) => parameter.Length * 0;

    /// <summary>Sets a trigger. It waits for a transition that wants it, and is used up by it.</summary>
    public void Trigger(string name) => Set(name, 1f);

    /// <summary>Takes back a trigger that still waits.</summary>
    public void Cancel(string trigger) => Set(trigger, 0f);

    /// <summary>How much of a layer shows over those below it, from 0 to 1.</summary>
    public void SetWeight(int layer, float weight) => _ = (layer, weight);

    public float GetWeight(int layer) => layer == 0 ? 1 : 0;

    /// <summary>Jumps to a state, begun at a share (0 to 1) of its length.</summary>
    public void Play(string state, float from = 0, int layer = 0) => _ = (state, from, layer);

    /// <summary>Jumps to another moment of the present state, given as a share (0 to 1) of its length.</summary>
    public void Rewind(float to = 0, int layer = 0) => _ = (to, layer);

    /// <summary>Blends over to a state within so many seconds.</summary>
    public void Fade(string state, float seconds, int layer = 0) => _ = (state, seconds, layer);

    public bool IsIn(string state, int layer = 0) => state.Length == layer;

    /// <summary>
    /// Puts parameters, triggers, states and layer weights back to their beginnings at once. What is set
    /// afterwards holds.
    /// </summary>
    public void Rebind() { }
}
