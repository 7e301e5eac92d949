namespace Game.UI;

/// <summary>The settings window, which opens over the HUD and holds game time. Each change takes effect and is saved at once.</summary>
public sealed class GameSettingsController : BaseController<GameSettingsModel, GameSettingsView>
{
    public void EnterSettings()
    {
        model.CallEnterEvent();
        World.Time.Hold(this);
    }

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnExit += OnExit;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnExit -= OnExit;
    }

    private void OnExit() => World.Time.Release(this);
}

public abstract class GameSettingsView : Initiable<GameSettingsModel>;
