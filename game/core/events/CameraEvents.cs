/*
 * Declares the camera messages of the EventHolder bus. Each record type has its own list of
 * listeners, so those without parameters say everything by their type.
 */
namespace Game.Events;

public static class CameraEvents
{
    public sealed record OnFollowingCamera;
    public sealed record OnAttackCamera;
    public sealed record OnAttackCameraLock;
    public sealed record OnAttackCameraUnlock;
    public sealed record OnCameraLock;
    public sealed record OnCameraUnlock;
    public sealed record OnTutorialObserve;
    public sealed record OnCameraTutorialFocus(Transform Target, bool IsReversed);
    /// <summary>
    /// Carries the list itself, not a copy, so a later change to it shows in a payload that is
    /// still held.
    /// </summary>
    public sealed record OnCameraGroupTutorialFocus(IReadOnlyList<Transform> Targets, bool IsReversed);
    public sealed record OnTaskTargetObserving;
    public sealed record OnTutorialObserveComplete;
    public sealed record OnLockObserve;
    public sealed record OnUnlockObserve;
    /// <summary>
    /// The bus keeps the last payload, and so this camera, until the next raise or until payloads
    /// are forgotten.
    /// </summary>
    public sealed record OnUpgradeCameraSet(VirtualCamera VirtualCamera);
    public sealed record OnFOVIn(float FOV, bool IsTemporary, float Duration);
    public sealed record OnFOVOut;
    public sealed record OnCameraSetAt(Vector3 WorldPosition, Quaternion WorldRotation);
    public sealed record OnCharacterFocusBlock;
    public sealed record OnCharacterFocusUnblock;
}
