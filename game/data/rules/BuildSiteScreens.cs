/*
 * Goes through the scenes one by one and compares the build sites in each with the turret canvas
 * and the choice buttons found there, then looks for sites that share their data.
 */
using Game.UI;

namespace Game.Data;

/// <summary>A build site talks to its screens over the bus alone, so nothing else notices when they don't fit together.</summary>
internal sealed class BuildSiteScreens : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var scene in content.Scenes.Keys)
        {
            var sites = content.In<UpgradePointController>(scene);
            // Capacities add up over the scene: two screens of 3 buttons demand 6 kinds.
            var buttons = content.In<ChoiceButtonsUpgradeUIView>(scene).Sum(screen => screen.Capacity);

            if (sites.Count > 0 && content.In<TurretCanvasController>(scene).Count != 1)
                check.Report($"{scene}: has build sites, so it needs exactly one {nameof(TurretCanvasController)} on which to claim their turrets.");

            foreach (var same in sites.GroupBy(site => site.Data))
            {
                if (same.Key.TurretDatas.Count != buttons)
                    check.Report(same.Key, nameof(TurretBuildData.TurretDatas), $"has to list {buttons} kinds, one for each button of the choice screen in {scene}.");

                // One report for a group, however many sites share the data: with three, the third
                // shows up once the second is changed.
                if (same.Skip(1).FirstOrDefault() is { } second)
                    check.Report($"{scene}: {second} has the data of {same.First()}. They would share one record: give each site its own.");
            }
        }
    }
}
