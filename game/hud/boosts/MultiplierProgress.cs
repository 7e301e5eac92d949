namespace Game.UI;

/// <summary>The badge of a running boost, with a bar that drains.</summary>
public sealed class MultiplierProgress : BaseToolMultiplier
{
    [Authored, FillsItself] private readonly ProgressBar _multiplierProgress = null!;

    /// <param name="target">Seconds that a whole boost lasts.</param>
    /// <param name="current">Seconds that are left of it.</param>
    public void InitTimer(float target, float current)
    {
        _multiplierProgress.Init();
        _multiplierProgress.SetReversedProgressionTimer(target, current);
    }
}
