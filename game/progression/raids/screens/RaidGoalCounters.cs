using Game.Components;

namespace Game.UI;

internal static class RaidGoalCounters
{
    /// <summary>Shows one goal on each counter, and hides the counters that are left over.</summary>
    public static void Show(this List<ProgressResourceCounter> counters, List<RaidGoal> goals)
    {
        counters.ForEach(counter => counter.Deactivate());

        foreach (var (counter, goal) in counters.Zip(goals))
        {
            counter.Activate();

            if (goal.IsMet)
                counter.InitializeComplete(goal.Resource);
            else
                counter.InitializeUpdate(goal.Resource, goal.Progress, goal.Need);
        }
    }
}
