/*
 * Carries signals from StartWaveUIController to the StartWaveUIView classes. Nothing is stored: an
 * event raised without subscribers is lost, so a view that subscribes late has to wait for the
 * next call.
 */
namespace Game.UI;

public sealed class StartWaveUIModel : BaseModel
{
    public event Action? OnStartTutorial;
    public event Action? OnTutorialComplete;
    public event Action<Transform>? OnStartAnchoring;
    public event Action? OnStopAnchoring;

    /// <summary>Present power, required power.</summary>
    public event Action<int, int>? OnPowerSet;

    /// <summary>
    /// SetPower raises exactly one of these two, right after OnPowerSet.
    /// </summary>
    public event Action? OnPowerEnough;
    public event Action? OnPowerNotEnough;

    public void CallStartTutorialEvent() => OnStartTutorial?.Invoke();
    public void CallTutorialCompleteEvent() => OnTutorialComplete?.Invoke();
    public void CallStartAnchoringEvent(Transform anchor) => OnStartAnchoring?.Invoke(anchor);
    public void CallStopAnchoringEvent() => OnStopAnchoring?.Invoke();
    public void CallPowerSetEvent(int current, int required) => OnPowerSet?.Invoke(current, required);
    public void CallPowerEnoughEvent() => OnPowerEnough?.Invoke();
    public void CallPowerNotEnoughEvent() => OnPowerNotEnough?.Invoke();
}
