namespace Game.NPCs;

/// <summary>The flight out of the level. It looks far over the land, so fog hides the edge of the ground.</summary>
public sealed class LeaveHelicopterCutscene : Cutscene
{
    protected override void OnCutsceneStart() => World.Drawing.Light.HasFog = true;

    protected override void OnCutsceneComplete() => World.Drawing.Light.HasFog = false;
}
