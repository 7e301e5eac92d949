namespace Game.Entity;

/// <summary>Takes a round off the belt with each shot, and puts them back one by one during a reload.</summary>
public sealed class MagazineMachinegunView : MachinegunTurretView
{
    [Authored] private readonly List<Transform> _magazineParts = [];

    private int _attackIndex;

    public override void OnSubscribeEvents()
    {
        Model.OnAttacked += OnAttacked;
        Model.OnReloadStart += OnReloadStart;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttacked -= OnAttacked;
        Model.OnReloadStart -= OnReloadStart;
    }

    private void OnAttacked()
    {
        if (_magazineParts.Count > 0)
            _magazineParts[_attackIndex++ % _magazineParts.Count].Object.SetActive(false);
    }

    private void OnReloadStart()
    {
        foreach (var (index, part) in _magazineParts.Index())
            CallLater(Model.GeneralData.Reload.AmmoReloadTime / _magazineParts.Count * index, () => part.Object.SetActive(true));

        _attackIndex = 0;
    }
}
