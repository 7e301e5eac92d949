/*
 * Answers a step of the model with one call to the sound handler, unless it comes within 0.2
 * seconds of the last one let through. FindSteps picks the clips of the first ground that reaches
 * him, or the common ones from the config, and the index moves on by one.
 */
namespace Game.Entity;

/// <summary>Plays footsteps that sound like the ground, with a shortest time between two.</summary>
public sealed class StepsCharacterView : CharacterView
{
    private const float ShortestStepSeconds = 0.2f;

    [Inject] private readonly SoundHandler _soundHandler = null!;

    private readonly List<SoundsUnderfoot> _grounds = [];
    private double _nextStep;
    private int _stepIndex;

    public override void OnSubscribeEvents() => Model.OnStep += OnStep;

    public override void OnUnsubscribeEvents() => Model.OnStep -= OnStep;

    protected override void OnStart() => World.Objects.Current.FindAll(_grounds);

    private void OnStep()
    {
        if (World.Time.Now < _nextStep)
            return;

        _nextStep = World.Time.Now + ShortestStepSeconds;
        var steps = FindSteps();

        // The remainder is taken for the present list, so an index from a longer one can't run
        // past its end.
        if (steps.Count > 0)
            _stepIndex = (_stepIndex + 1) % steps.Count;

        _soundHandler.PlayStep(steps.Count > 0 ? steps[_stepIndex] : null);
    }

    private List<AudioClip> FindSteps()
    {
        foreach (var ground in _grounds)
        {
            if (ground.Reaches(Transform.Position))
                return ground.Steps;
        }

        return GameConfig.Instance.Sounds.Steps;
    }
}
