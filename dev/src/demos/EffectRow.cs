namespace Dev;

/// <summary>
/// Shows an effect for tuning: a row of copies begins one after the other, again and again, so that one look
/// tells how the effect unfolds.
/// </summary>
public sealed class EffectRow : Component
{
    [Authored] private readonly FXSystem _effect = null!;
    [Authored] private readonly int _copies = 6;

    /// <summary>Seconds from one copy to the next.</summary>
    [Authored] private readonly float _step = 0.08f;

    /// <summary>Metres from one copy to the next.</summary>
    [Authored] private readonly float _distance = 2.2f;

    [Authored] private readonly float _secondsOfRound = 2;

    protected override void OnStart()
    {
        for (var i = 0; i < _copies; i++)
        {
            var copy = World.Objects.Copy(_effect, Transform);
            copy.Transform.LocalPosition = new Vector3(i * _distance, 0, 0);
            Run(Replay(copy, i * _step));
        }
    }

    private IEnumerator<Wait> Replay(FXSystem effect, float after)
    {
        yield return Wait.Seconds(after);

        while (true)
        {
            effect.Play();
            yield return Wait.Seconds(_secondsOfRound);
        }
    }
}
