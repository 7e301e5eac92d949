namespace Game.Shelter;

/// <summary>Strikes a beat here and there on a building site, for as long as it is switched on.</summary>
public sealed class Hammering : Component
{
    [Authored, FillsItself] private readonly StationBeat _beat = null!;

    /// <summary>Local places of the strokes, taken in turn.</summary>
    [Authored] private readonly List<Vector3> _places = [];
    [Authored] private readonly int _strokesAtEachPlace = 3;

    /// <summary>Seconds between two strokes, and between two places.</summary>
    [Authored] private readonly float _interval = 0.35f;
    [Authored] private readonly float _rest = 0.9f;

    protected override void OnEnable() => Run(Work());

    private IEnumerator<Wait> Work()
    {
        for (var place = 0; ; place = (place + 1) % _places.Count)
        {
            _beat.Transform.LocalPosition = _places[place];

            for (var stroke = 0; stroke < _strokesAtEachPlace; stroke++)
            {
                yield return Wait.Seconds(_interval);
                _beat.Strike();
            }

            yield return Wait.Seconds(_rest);
        }
    }
}
