namespace Game.Data;

/// <summary>The events of a station don't name it, so two of one kind in a scene would share their panels and each other's presses.</summary>
internal sealed class SingleStations : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var scene in content.Scenes.Keys)
        {
            AtMostOne(content.In<CraftController>(scene));
            AtMostOne(content.In<ToolWorkshopController>(scene));
            AtMostOne(content.In<WeaponWorkshopController>(scene));
        }

        void AtMostOne(IReadOnlyList<Component> stations)
        {
            foreach (var second in stations.Skip(1))
                check.Report(second, "Model", $"is a second station beside {stations[0]}, and both would answer one panel. Keep one in each scene.");
        }
    }
}
