/*
 * Builds the row from pooled ResourceCounters and the saved resources. SetResource adds, updates
 * or returns the counter of one ID, and ShowLimited empties the row and refills it to its limit. A
 * resource update closes the row with that counter in front; the arrow's events open or close it.
 * The children of Transform are the record of what is shown, so Find searches them.
 */
using Game.Events;

namespace Game.UI;

/// <summary>
/// A row of counters, with the resource that has changed last in front. It shows three of them; the arrow at its end
/// opens it for the rest.
/// </summary>
public sealed class ResourceCountersManager : Component
{
    /// <summary>Of children; the arrow is one of them, even while it is hidden.</summary>
    private const int MostChildren = 3;

    private const int LeastForArrow = 4;

    [Authored] private readonly ResourceCounter _resourceCounter = null!;
    [Authored, FillsItself] private readonly ResourcesArrow _arrow = null!;

    protected override void OnCreate() => _arrow.Deactivate();

    protected override void OnEnable()
    {
        EventHolder<ResourceEvents.OnResourcesUpdated>.AddListener(OnResourcesUpdated);
        _arrow.OnHide += OnHide;
        _arrow.OnShowAll += OnShowAll;
        // Changes that came while the row was disabled went unheard, so it is rebuilt from the
        // save.
        OnHide();
    }

    protected override void OnDisable()
    {
        EventHolder<ResourceEvents.OnResourcesUpdated>.RemoveListener(OnResourcesUpdated);
        _arrow.OnHide -= OnHide;
        _arrow.OnShowAll -= OnShowAll;
    }

    private void OnResourcesUpdated(ResourceEvents.OnResourcesUpdated e)
    {
        var updated = SetResource(e.Data.ID, e.Data.Count);
        ShowLimited(updated);

        if (updated is not null)
        {
            // The refill put its counters in front of this one, so it is moved forward again.
            updated.SetAsFirstSibling();
            updated.PlayBounceAnimation();
        }

        CheckArrow();
    }

    private void OnHide()
    {
        ShowLimited(kept: null);
        CheckArrow();
    }

    private void OnShowAll()
    {
        // Each counter goes to the front in turn, so the open row runs in the reverse order of
        // this loop.
        foreach (var (id, count) in ResourcesSaveHandler.GetExistResources)
            SetResource(id, count);

        _arrow.ShowMode();
    }

    /// <summary>
    /// Gives the counter now shown for the ID, or null if the count is 0 or the config has no data
    /// for the ID.
    /// </summary>
    private ResourceCounter? SetResource(int id, int count)
    {
        if (Find(id) is { } shown)
        {
            if (count == 0)
            {
                Return(shown);
                return null;
            }

            shown.SetNumber(count);
            shown.SetAsFirstSibling();
            return shown;
        }

        if (count == 0 || GameConfig.Instance.ResourceData.Resources.Find(resource => resource.ID == id) is not { } data)
            return null;

        var counter = World.Pools.Take(_resourceCounter, Transform);
        counter.InitializeData(data, new ResourcesSaveData(id, count), Transform);
        return counter;
    }

    private void ShowLimited(ResourceCounter? kept)
    {
        // Backwards, so that a counter leaving the row does not shift those still to be visited.
        for (var i = Transform.Children.Count - 1; i >= 0; i--)
        {
            if (Transform.Children[i].Object.Get<ResourceCounter>() is { } counter && counter != kept)
                Return(counter);
        }

        foreach (var (id, count) in ResourcesSaveHandler.GetExistResources)
        {
            if (id == kept?.Data?.ID)
                continue;

            // The arrow alone makes 1 child. The loop adds while there are up to 3 and stops at 4,
            // which is the arrow and three counters.
            if (Transform.Children.Count > MostChildren)
                break;

            SetResource(id, count);
        }
    }

    /// <summary>The row is closed. The arrow offers to open it if there is more to see.</summary>
    private void CheckArrow()
    {
        _arrow.Object.SetActive(ResourcesSaveHandler.GetExistResources.Count >= LeastForArrow);
        _arrow.Transform.MoveToTop();
        _arrow.HideMode();
    }

    private ResourceCounter? Find(int id)
    {
        foreach (var child in Transform.Children)
        {
            if (child.Object.Get<ResourceCounter>() is { } counter && counter.Data?.ID == id)
                return counter;
        }

        return null;
    }

    private void Return(ResourceCounter counter)
    {
        counter.Clear();
        World.Pools.GiveBack(counter);
    }
}
