/*
 * Starts music, rotor sound and fog along with the camera move, then waits until the view rests
 * behind the gun.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>Lets the view glide from the film to the gun.</summary>
public sealed class HelicopterIntro_SceneState(
    CameraController cameraController, VirtualCamera startCamera, FogController fogController, AudioSource musicSource, AudioSource helicopterAudio)
    : BaseState
{
    public bool IsComplete => cameraController.IsSettled;

    public override void OnEnter()
    {
        // Makes the start camera the one that the next call leaves, so the view has somewhere to
        // glide from.
        cameraController.ChangeCamera(startCamera);
        cameraController.ChangeCamera();
        fogController.SetPreset();
        musicSource.Play();
        helicopterAudio.Play();
    }
}
