namespace Game.Entity;

/// <summary>Keeps a station shuttered while its zone is switched off, and rolls the shutter up when a task opens the zone.</summary>
public sealed class StationShutter : Component
{
    [Authored] private readonly SceneObject _zone = null!;
    [Authored] private readonly Transform _mark = null!;

    /// <summary>Shrinks towards its origin as it opens.</summary>
    [Authored] private readonly Transform _shutter = null!;

    [Authored] private readonly ParticleSystem _dust = null!;
    [Authored, FillsItself] private readonly AudioSource _rattle = null!;
    [Authored] private readonly float _seconds = 0.6f;

    protected override void OnStart() => Run(OpenWithZone());

    private IEnumerator<Wait> OpenWithZone()
    {
        // By then the tasks have closed what is not open yet.
        yield return Wait.EndOfFrame;

        if (!_zone.IsActive)
        {
            yield return Wait.Until(() => _zone.IsActive);
            _dust.Play();
            _rattle.Play();
            _mark.TweenScale(_mark.LocalScale, _seconds, from: Vector3.Zero).Ease(Ease.OutBack);
            yield return Wait.For(_shutter.TweenScale(new Vector3(1, 0, 1), _seconds).Ease(Ease.InBack));
        }

        Object.SetActive(false);
    }
}
