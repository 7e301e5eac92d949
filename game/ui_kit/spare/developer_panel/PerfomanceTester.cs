/*
 * Fills one holder with copies of a slider and a button prefab, each bound by closures to a
 * drawing setting or to a group of materials. The base class calls InitInternal at start, and the
 * copies then work on their own. A group starts empty, so its collect button has to be pressed
 * before its shader buttons can change anything.
 */
namespace Brimvale.PerfomanceTester;

/// <summary>A panel that switches what costs frame time, to find out what costs most. Nothing that it changes is saved.</summary>
public sealed class PerfomanceTester : BaseDeveloperTool
{
    [Authored] private readonly Transform perfomanceContentHolder = null!;
    [Authored] private readonly PerfomanceTesterButton perfomanceTesterButtonPrefab = null!;
    [Authored] private readonly PerfomanceTesterSlider perfomanceTesterSliderPrefab = null!;

    /// <summary>Offered as replacements for each group of materials.</summary>
    [Authored] private readonly MaterialKind[] shaders = [];

    protected override void InitInternal()
    {
        var drawing = World.Drawing;
        // Read before a switch can set the reach to 0, so that turning shadows on again brings
        // back the starting reach.
        var shadowDistance = drawing.ShadowReach;

        // A slider applies its initial value within Init, so building the panel already sets full
        // resolution, a target of 60 frames and no anti-aliasing.
        AddSlider().Init("Resolution: ", "{0:0.0}%", 100, 50, 100, percent => drawing.Resolution = percent / 100);
        AddButton().Init("Shadows", () => drawing.ShadowReach != 0, isOn => drawing.ShadowReach = isOn ? shadowDistance : 0);
        AddButton().Init("Skybox", () => drawing.ShowsSky, isOn => drawing.ShowsSky = isOn);
        AddSlider().Init("FPS: ", "{0:0}", 60, 20, 60, rate => drawing.TargetFrameRate = (int)rate);
        // The level is an exponent: 1, 2 and 3 give 2, 4 and 8. Level 0 needs its own case,
        // because 1 << 0 would give 1.
        AddSlider().Init("MSAA level: ", "{0:0}", 0, 0, 3, level => drawing.AntiAliasing = level < 1 ? 0 : 1 << (int)level);
        AddButton().Init("Fog", () => drawing.Light.HasFog, isOn => drawing.Light.HasFog = isOn);

        // Scenery, figures with their rim of light, everything see-through, and the ground.
        AddGroup("Materials", Things(static material => material is { Kind: MaterialKind.Solid, Rim: Rim.None }));
        AddGroup("Materials", Things(static material => material is { Kind: MaterialKind.Solid, Rim: not Rim.None }));
        AddGroup("ShaderGraph Materials", Things(static material => material.Kind != MaterialKind.Solid));
        // Things yields nothing for ground renderers, so this group picks their own material
        // itself.
        AddGroup("Materials", new MaterialGroup(static renderer => renderer.Model is { IsGround: true } ? [renderer.OwnMaterial] : []));
    }

    /// <summary>
    /// A renderer without materials is tested as if it had the plain material.
    /// </summary>
    private static MaterialGroup Things(Func<Material, bool> belongs) => new(renderer =>
        renderer.Model is { IsGround: true } ? [] : renderer.Materials.DefaultIfEmpty(renderer.World.Drawing.PlainMaterial).Where(belongs));

    private void AddGroup(string name, MaterialGroup group)
    {
        // Kept in a variable so that its own click can rewrite its text with the count.
        var collect = AddButton();

        collect.Init($"Collect {name}", () => group.Count > 0, _ =>
        {
            group.Collect(World);
            collect.SetText($"Collected {name}: {group.Count}");
        });

        // At most one button of a group is green: turning one on replaces Swapped, and turning
        // that one off passes null, which gives the materials their own shaders back.
        foreach (var shader in shaders)
            AddButton().Init(shader.ToString(), () => group.Swapped == shader, isOn => group.Swap(isOn ? shader : null));
    }

    private PerfomanceTesterButton AddButton() => World.Objects.Copy(perfomanceTesterButtonPrefab, perfomanceContentHolder);

    private PerfomanceTesterSlider AddSlider() => World.Objects.Copy(perfomanceTesterSliderPrefab, perfomanceContentHolder);
}
