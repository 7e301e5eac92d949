/*
 * Holds a figure's parameter values, starting from its own copy of the list's defaults. Set either
 * writes a value at once or stores a goal that later calls of Glide approach. Without a list there
 * are no values: Set does nothing and Get gives 0.
 */
namespace Engine;

/// <summary>The parameter values of one figure.</summary>
internal sealed class Parameters(ParameterList? list)
{
    private readonly float[] _values = list is null ? [] : [.. list.Defaults];
    private (float Goal, float Seconds)[]? _glides;

    public Span<float> Values => _values;

    public void Set(string name, float value, float settleSeconds)
    {
        if (list is null || !list.TryFind(name, out var index))
            return;

        if (settleSeconds > 0)
            _glides ??= new (float, float)[_values.Length];
        else
            _values[index] = value;

        // A direct write comes here too: its time of 0 ends an older glide, which would otherwise
        // pull the value back to its goal.
        if (_glides is not null)
            _glides[index] = (value, settleSeconds);
    }

    public float Get(string name) => list is not null && list.TryFind(name, out var index) ? _values[index] : 0;

    public void Reset()
    {
        list?.Defaults.CopyTo(_values);
        _glides = null;
    }

    public void DropTriggers()
    {
        for (var i = 0; i < _values.Length; i++)
        {
            if (list!.IsTrigger(i))
                _values[i] = 0;
        }
    }

    public void DropSignals()
    {
        if (list is not null)
            Raise(list.Signals, 0);
    }

    public void Raise(List<int> triggers, float value)
    {
        foreach (var trigger in triggers)
            _values[trigger] = value;
    }

    public void Glide(float seconds)
    {
        if (_glides is null)
            return;

        for (var i = 0; i < _glides.Length; i++)
        {
            var (goal, time) = _glides[i];

            // The result doesn't depend on how the time is cut into frames. After the settle time,
            // about 63% of the way is done.
            if (time > 0)
                _values[i] += (goal - _values[i]) * (1 - MathF.Exp(-seconds / time));
        }
    }
}
