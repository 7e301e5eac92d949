/*
 * Steps through an authored list of resources with two arrows, and adds the typed amount of the
 * selected one. Select keeps the index and the name label in step; the base class connects Cheat
 * to the button's own press.
 */
namespace Game.UI;

/// <summary>Adds the typed amount of one chosen resource. An amount that the wallet can't hold, or a negative one, is refused.</summary>
public sealed class AddResourcesCheatButton : CheatButton
{
    [Authored] private readonly Label _name = null!;
    [Authored] private readonly NumberField _inputField = null!;
    [Authored] private readonly Button _prev = null!;
    [Authored] private readonly Button _next = null!;
    [Authored] private readonly List<ResourceData> _resources = [];

    private int _index;

    protected override void Cheat()
    {
        var resource = _resources[_index];

        // Subtracting from int.MaxValue keeps the check itself from overflowing: with 2147483600
        // held, 47 more is accepted and 48 is refused.
        if (_inputField.Value is > 0 and var amount && amount <= int.MaxValue - ResourcesSaveHandler.GetResourceCount(resource))
            ResourcesSaveHandler.AddResource(resource, amount);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _prev.Clicked += SelectPrevious;
        _next.Clicked += SelectNext;
        Select(_index);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _prev.Clicked -= SelectPrevious;
        _next.Clicked -= SelectNext;
    }

    private void SelectPrevious() => Select(_index - 1);

    private void SelectNext() => Select(_index + 1);

    private void Select(int index)
    {
        // Stops at both ends instead of wrapping. The list must not be empty: Clamp throws when
        // its maximum, then -1, is below 0.
        _index = Math.Clamp(index, 0, _resources.Count - 1);
        _name.Text = _resources[_index].Name;
    }
}
