/*
 * Moves, shows and hides the vaccine, and keeps its pose in the preferences. SetAtPosition writes
 * position and angles under two keys, and OnCreate reads them back. Appear and Disappear share one
 * tween field, so that each ends the other's animation before it starts its own.
 */
namespace Game.NPCs;

public enum VaccinePoint { HelicopterPoint, ShelterPoint }

public readonly record struct VaccinePointBundle(VaccinePoint VaccinePoint, Transform? Point);

/// <summary>Soha's vaccine. It stays where the story has put it, also after a restart.</summary>
public sealed class VaccineController : Component, IInstaller
{
    private const string _positionSaveKey = "VaccinePosition";
    private const string _rotationSaveKey = "VaccineRotation";

    [Authored] private readonly List<VaccinePointBundle> _vaccineBundles = [];
    [Authored] private readonly Transform _vaccineBody = null!;
    [Authored] private readonly ParticleSystem _fxOnTransform = null!;
    [Authored, FillsItself] private readonly AudioSource? _audio;

    private Tween _appearance;

    public void InstallBindings(Container container) => container.Bind<VaccineController>().To(this);

    public void Activate() => Object.SetActive(true);

    public void Deacitvate() => Object.SetActive(false);

    public void SetAtPosition(VaccinePoint point)
    {
        // Without a matching bundle, Find returns the default struct, whose Point is null. A
        // missing entry and an entry without a transform therefore end alike: nothing moves and
        // nothing is saved.
        if (_vaccineBundles.Find(bundle => bundle.VaccinePoint == point).Point is not { } place)
            return;

        Transform.SetPose(place.Position, place.Rotation);
        World.Preferences.SetText(_positionSaveKey, Json.Fields.Write(Transform.Position));
        World.Preferences.SetText(_rotationSaveKey, Json.Fields.Write(Transform.WorldAngles));
        World.Preferences.Flush();
    }

    public void Appear()
    {
        PlayTransformFX();
        _appearance.Complete();
        _appearance = _vaccineBody.TweenScale(1, 0.33f, from: 0).Ease(Ease.OutBack);
    }

    /// <param name="onComplete">Comes after 0.75 seconds, also in a paused game.</param>
    public void Disappear(Action? onComplete)
    {
        PlayTransformFX();
        _appearance.Complete();

        // A punch swings back to the scale it began with, so it is OnDone that makes the body
        // vanish. Appear later grows it from 0 to 1.
        _appearance = _vaccineBody.PunchScale(new Vector3(0.25f), 0.25f).After(0.2f).Ease(Ease.Linear)
            .OnDone(() => _vaccineBody.LocalScale = Vector3.Zero);

        if (onComplete is not null)
            World.Tweens.Call(0.75f, onComplete).Real().On(this);
    }

    protected override void OnCreate()
    {
        // The two values are read separately; if one is missing or refused, that part of the pose
        // stays as it was authored.
        if (StoredText.TryRead<Vector3>(World, _positionSaveKey, IsFinite, out var position))
            Transform.Position = position;

        if (StoredText.TryRead<Vector3>(World, _rotationSaveKey, IsFinite, out var angles))
            Transform.WorldAngles = angles;
    }

    /// <summary>
    /// One NaN or infinite component spoils the sum of squares, so a single test covers all three.
    /// It also refuses huge finite values: 1e20 squared is 1e40, which overflows a float to
    /// infinity.
    /// </summary>
    private static bool IsFinite(Vector3 vector) => float.IsFinite(vector.LengthSquared());

    private void PlayTransformFX()
    {
        _fxOnTransform.Transform.Rotation = Quaternion.Identity;
        _fxOnTransform.Play();
        _audio?.Play();
    }
}
