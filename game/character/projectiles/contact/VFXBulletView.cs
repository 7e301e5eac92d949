/*
 * Swaps the bullet's flying look for its hit effects. The first touch stops the flight particles,
 * hides the meshes, plays the contact effect and shakes the view; if it was an enemy, blood
 * follows, because the model raises that event second.
 */
namespace Game.Entity;

/// <summary>Shows the bullet in flight, and sparks or blood where it hits.</summary>
public sealed class VFXBulletView : ContactBulletView
{
    [Authored] private readonly ParticleSystem? _shootContact;
    [Authored] private readonly List<ParticleSystem> _shootFly = [];
    [Authored] private readonly List<Transform> _shootFlyMeshes = [];
    [Authored] private readonly ParticleSystem? _blood;

    /// <summary>Metres by which the view trembles when it hits.</summary>
    [Authored] private readonly float _shake;

    public override void OnInitializing()
    {
        Model.OnTriggered += OnTriggered;
        Model.OnZombieTriggered += OnZombieTriggered;
    }

    /// <summary>
    /// Undoes the hiding done by the last hit. Model handlers are added once in OnInitializing;
    /// adding them here too would double the effects.
    /// </summary>
    public override void OnSubscribeEvents() => SetMeshes(true);

    private void OnTriggered()
    {
        foreach (var system in _shootFly)
            system.Stop(clear: true);

        SetMeshes(false);
        _shootContact?.Play();
        World.Cameras.Shake(Transform.Position, _shake);
    }

    private void OnZombieTriggered() => _blood?.Play();

    private void SetMeshes(bool areShown)
    {
        foreach (var mesh in _shootFlyMeshes)
            mesh.Object.SetActive(areShown);
    }
}
