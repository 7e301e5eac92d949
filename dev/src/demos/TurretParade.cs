namespace Dev;

/// <summary>Shows one kind of turret after the other on the same stand, under its name.</summary>
public sealed class TurretParade : Component
{
    [Authored, FillsItself] private readonly TurretStand _stand = null!;
    [Authored] private readonly Label _caption = null!;
    [Authored] private readonly List<BaseTurretData> _kinds = [];

    /// <summary>Seconds that the first zombies need to reach the yard.</summary>
    [Authored] private readonly float _delay = 8;
    [Authored] private readonly float _secondsPerKind = 6;

    protected override void OnStart()
    {
        // No player is near to collect orbs, and heaps of them would hide the shots.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsLevelUpSystemAvailable = false };
        Run(Show());
    }

    private IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(_delay);

        for (var turn = 0; ; turn++)
        {
            var (kind, level) = (_kinds[turn % _kinds.Count], (turn / _kinds.Count % 3) + 1);
            _stand.Build(kind, level);
            _caption.Text = $"{kind.Name.Replace('_', ' ')}, level {level}";
            yield return Wait.Seconds(_secondsPerKind);
        }
    }
}
