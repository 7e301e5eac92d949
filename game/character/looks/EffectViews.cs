/*
 * Turns events of the model into particles and sounds, in three views that work apart from each
 * other. The boost effects have an event to start and another to stop them, while damage and a new
 * level only start theirs. A footstep takes the longest way: OnStep drops it if it comes too soon,
 * asks FindSteps for the clips of the ground below, and plays the next of them.
 */
namespace Game.Entity;

/// <summary>Sparks when he is hurt or boosted, and when he reaches a new level.</summary>
public sealed class VFXCharacterView : CharacterView
{
    [Authored] private readonly ParticleSystem _damageFX = null!;
    [Authored] private readonly ParticleSystem _boostFX = null!;
    [Authored] private readonly ParticleSystem _toolBoostFX = null!;
    [Authored] private readonly ParticleSystem _levelUp = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnBoostActivate += _boostFX.Play;
        Model.OnBoostDeactivate += OnBoostDeactivate;
        Model.OnBoostToolStart += _toolBoostFX.Play;
        Model.OnBoostToolComplete += OnBoostToolComplete;
        Model.OnLevelUp += _levelUp.Play;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        // Names the same method of the same object as the subscription did, which is how the event
        // finds the handler to remove; a new lambda wouldn't match.
        Model.OnBoostActivate -= _boostFX.Play;
        Model.OnBoostDeactivate -= OnBoostDeactivate;
        Model.OnBoostToolStart -= _toolBoostFX.Play;
        Model.OnBoostToolComplete -= OnBoostToolComplete;
        Model.OnLevelUp -= _levelUp.Play;
    }

    private void OnDamaged(int health, int maxHealth) => _damageFX.Play();

    private void OnBoostDeactivate() => _boostFX.Stop();

    private void OnBoostToolComplete() => _toolBoostFX.Stop();
}

public sealed class AudioCharacterView : CharacterView
{
    [Authored] private readonly AudioSource _levelUp = null!;
    [Authored] private readonly AudioSource _gun = null!;
    [Authored] private readonly SoundPackData _drawing = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnLevelUp += _levelUp.Play;
        Model.OnWeaponActivate += OnWeaponActivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnLevelUp -= _levelUp.Play;
        Model.OnWeaponActivate -= OnWeaponActivate;
    }

    private void OnWeaponActivate() => _drawing.PlayAny(_gun);
}

/// <summary>Footsteps sound like the ground, take turns, and never come faster than anybody can run.</summary>
public sealed class StepsCharacterView : CharacterView
{
    private const float ShortestStepSeconds = 0.2f;

    [Inject] private readonly SoundHandler _soundHandler = null!;

    private readonly List<SoundsUnderfoot> _grounds = [];
    private double _nextStep;
    private int _stepIndex;

    public override void OnSubscribeEvents() => Model.OnStep += OnStep;

    public override void OnUnsubscribeEvents() => Model.OnStep -= OnStep;

    /// <summary>
    /// Gathered once at the start, so a ground that appears later isn't in the list.
    /// </summary>
    protected override void OnStart() => World.Objects.Current.FindAll(_grounds);

    private void OnStep()
    {
        if (World.Time.Now < _nextStep)
            return;

        // Counted from the last step that was let through: after one at 10.0 seconds, one at 10.1
        // is dropped and one at 10.3 sounds.
        _nextStep = World.Time.Now + ShortestStepSeconds;
        var steps = FindSteps();

        // With 3 clips the index goes 1, 2, 0. Coming with index 4 to a ground of 2 clips gives 5
        // % 2 = 1, so it stays within the new list.
        if (steps.Count > 0)
            _stepIndex = (_stepIndex + 1) % steps.Count;

        // An empty list leaves the index alone and sends null instead of a clip.
        _soundHandler.PlayStep(steps.Count > 0 ? steps[_stepIndex] : null);
    }

    private List<AudioClip> FindSteps()
    {
        // Where rectangles overlap, the first in the list decides.
        foreach (var ground in _grounds)
        {
            if (ground.Reaches(Transform.Position))
                return ground.Steps;
        }

        return GameConfig.Instance.Sounds.Steps;
    }
}
