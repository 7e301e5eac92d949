/*
 * Turns the character in two manners: the body is set at once by input, while aiming, smooth
 * turns, loot and dialogue work on the transform over several frames. A smooth turn is a routine
 * that blocks direct input; meanwhile OnRotateTo only updates the direction the routine reads
 * before its next step. EndSmoothTurn stops the routine and frees the input, on an attack, before
 * a new turn and on unsubscribing.
 */
namespace Game.Entity;

/// <summary>Turns the character: at once where the stick points, and smoothly to targets, to loot and to speakers.</summary>
public sealed class RotationCharacterView : CharacterView
{
    private const float DialogueTurnSeconds = 0.25f;

    [Authored, FillsItself] private readonly Body _characterRb = null!;

    /// <summary>While a smooth turn runs, the stick only says where it should end.</summary>
    private bool _isInputRotationBlocked;
    /// <summary>
    /// A direction, not a point. It may be zero while the stick points nowhere.
    /// </summary>
    private Vector3 _updatedSmoothRotationTarget;
    private Routine? _smoothDirectionRotation;
    private Tween _lootRotTween;

    private static CharacterMotionConfig Motion => GameConfig.Instance.Character.Motion;

    public override void OnSubscribeEvents()
    {
        Model.OnRotateTo += OnRotateTo;
        Model.OnTargetAim += OnTargetAim;
        Model.OnAttackEnter += EndSmoothTurn;
        Model.OnSmoothRotateTo += OnSmoothRotateTo;
        // The body's own method is the handler; removing it below works because delegates with the
        // same target and method are equal.
        Model.OnRotationSet += _characterRb.RotateTo;
        Model.OnLootCatched += TurnToLootable;
        Model.OnLootFailed += TurnToLootable;
        Model.OnLootOver += OnLootOver;
        Model.OnLootFailedOver += EndLootTurn;
        Model.OnDialogueRotation += OnDialogueRotation;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnRotateTo -= OnRotateTo;
        Model.OnTargetAim -= OnTargetAim;
        Model.OnAttackEnter -= EndSmoothTurn;
        Model.OnSmoothRotateTo -= OnSmoothRotateTo;
        Model.OnRotationSet -= _characterRb.RotateTo;
        Model.OnLootCatched -= TurnToLootable;
        Model.OnLootFailed -= TurnToLootable;
        Model.OnLootOver -= OnLootOver;
        Model.OnLootFailedOver -= EndLootTurn;
        Model.OnDialogueRotation -= OnDialogueRotation;
        EndSmoothTurn();
    }

    private void OnRotateTo(Vector3 direction, float pressForce)
    {
        if (_isInputRotationBlocked)
            _updatedSmoothRotationTarget = direction;
        else if (direction != Vector3.Zero)
            _characterRb.RotateTo(Maths.LookRotation(direction));
    }

    private void OnTargetAim()
    {
        // Without a target or an aim point the pattern fails and he keeps his rotation. One call
        // goes only part of the way, so aiming needs the event repeatedly.
        if (Model.Target?.GetTargetPoint() is { } aim && aim.IsAlive())
            TurnTowards((aim.GetTransform().Position - Transform.Position).Flat());
    }

    private void OnSmoothRotateTo(Vector3 direction)
    {
        // This clears the flag, so it must come before the flag is set. The target is set before
        // the routine starts, because its first check reads it.
        EndSmoothTurn();
        _updatedSmoothRotationTarget = direction;
        _isInputRotationBlocked = true;
        _smoothDirectionRotation = Run(TurnSmoothly());
    }

    private IEnumerator<Wait> TurnSmoothly()
    {
        while (!HasTurned())
        {
            yield return Wait.EndOfFrame;
            TurnTowards(_updatedSmoothRotationTarget);
        }

        _isInputRotationBlocked = false;
    }

    private bool HasTurned()
    {
        // The stick may not have pointed anywhere yet; then its next push says where to turn.
        if (_updatedSmoothRotationTarget == Vector3.Zero)
            return !Model.IsMotion;

        // A blend only nears its goal, so the turn counts as done within a small angle; waiting
        // for equality could keep the input blocked.
        return Maths.AngleBetween(Transform.Forward.Flat(), _updatedSmoothRotationTarget) < Motion.SmoothRotationTarget;
    }

    /// <summary>
    /// The factor grows with frame time: 0.02 s at a speed of 10 gives 0.2. A zero direction has no
    /// rotation to look along and is skipped.
    /// </summary>
    private void TurnTowards(Vector3 direction)
    {
        if (direction != Vector3.Zero)
            Transform.Rotation = Maths.Blend(Transform.Rotation, Maths.LookRotation(direction), World.Time.FrameDelta * Motion.ShootingRotationSpeed);
    }

    private void EndSmoothTurn()
    {
        Stop(_smoothDirectionRotation);
        // A stopped routine doesn't reach its own last line, so the flag has to be cleared here as
        // well.
        _isInputRotationBlocked = false;
    }

    /// <summary>
    /// Lootable must be set before either loot event is raised. If the loot lies straight above or
    /// below him, the flattened way is zero and he doesn't turn.
    /// </summary>
    private void TurnToLootable()
    {
        _lootRotTween.Kill();
        var way = (Model.Lootable!.Transform.Position - Transform.Position).Flat();

        if (way != Vector3.Zero)
            _lootRotTween = Transform.TweenRotation(Maths.LookRotation(way), Motion.LootRotaitonDuration).Ease(Motion.LootCurve);
    }

    private void OnLootOver(bool isImmediately) => EndLootTurn();

    private void EndLootTurn() => _lootRotTween.Kill();

    /// <summary>
    /// The target is brought to his own height, so that he doesn't tilt towards a taller or shorter
    /// speaker.
    /// </summary>
    private void OnDialogueRotation(Vector3 target) =>
        Transform.TweenLookAt(target with { Y = Transform.Position.Y }, DialogueTurnSeconds).Ease(Ease.InSine);
}
