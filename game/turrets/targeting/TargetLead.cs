namespace Game.Entity;

/// <summary>Watches targets for a moment to tell where they will be when a projectile arrives. Open questions end with the turret.</summary>
public sealed class TargetLead : Component
{
    private const double Tolerance = 1e-5;

    private readonly List<Question> _questions = [];

    /// <inheritdoc cref="BallisticTurretController.CalculatePrediction"/>
    public void Ask(Transform target, float secondsPerMetre, Action<Vector3>? callback, float extraSeconds, float recordTime) =>
        _questions.Add(new(target, target.Position, World.Time.RealNow, recordTime, secondsPerMetre, extraSeconds, callback));

    protected override void OnFrame()
    {
        for (var i = 0; i < _questions.Count; i++)
        {
            var question = _questions[i];

            if (World.Time.RealNow < question.AskedAt + question.RecordTime - Tolerance)
                continue;

            _questions.RemoveAt(i--);

            // An enemy that has gone back to its pool meanwhile would seem to race there.
            if (question.Target.Object.IsActive)
                question.Callback?.Invoke(Predict(question));
        }
    }

    protected override void OnDisable() => _questions.Clear();

    private Vector3 Predict(in Question question)
    {
        var now = question.Target.Position;

        // Frames rarely end just when the record does: on a slow machine it is up to half as long again.
        var velocity = (now - question.Start) / (float)(World.Time.RealNow - question.AskedAt);
        var flightSeconds = (Vector3.Distance(Transform.Position, now) * question.SecondsPerMetre) + question.ExtraSeconds;
        return now + (velocity * flightSeconds);
    }

    private readonly record struct Question(
        Transform Target, Vector3 Start, double AskedAt, float RecordTime, float SecondsPerMetre, float ExtraSeconds, Action<Vector3>? Callback);
}
