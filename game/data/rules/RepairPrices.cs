using Game.UI;

namespace Game.Data;

/// <summary>A repair is paid through one window for each resource, so no price may hold more resources than a panel has windows.</summary>
internal sealed class RepairPrices : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var panel in content.Scenes.Keys.SelectMany(content.In<RequestsFixPanelView>))
        {
            foreach (var repair in content.Assets<RepairableData>().Where(repair => repair.Resources.Count > panel.WindowCount))
                check.Report(repair, "Resources", $"are more than the {panel.WindowCount} windows of {panel}, so the repair can never be paid. Add a window.");
        }
    }
}
