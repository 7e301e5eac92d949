/*
 * Checks the start of the build list against the loaders and controllers in its scenes, then the
 * scene catalogue against the whole list.
 */
namespace Game.Data;

/// <summary>A new game begins with the second scene of the list, and one that starts again with the third.</summary>
internal sealed class SceneOrder : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        // Goes on only with exactly one catalogue: with none or several, the order of scenes isn't
        // checked either.
        if (content.Assets<AllSceneData>() is not [var catalogue])
            return;

        var scenes = content.World.Scenes.BuildList;

        // The count comes first, since the indexes after it would throw on a shorter list.
        if (scenes.Count < 3 || content.In<BootSceneLoader>(scenes[0]).Count == 0 || content.In<FirstCutSceneLoader>(scenes[1]).Count == 0
            || content.In<LevelSMController>(scenes[2]).Count == 0)
        {
            check.Report("scenes.json must begin with the boot, the intro and the first level.");
        }

        // One way only: the catalogue may know scenes that the build list lacks.
        foreach (var scene in scenes.Except(catalogue.All.Select(known => known.SceneName)))
            check.Report(catalogue, "allSceneDatas", $"lacks {scene}, so that no saved game could return to it.");

        foreach (var id in catalogue.All.GroupBy(scene => scene.ID).Where(group => group.Count() > 1))
            check.Report(catalogue, "allSceneDatas", $"has {string.Join(" and ", id)} under the same id.");
    }
}
