namespace Game.Entity;

/// <summary>Takes the radii for attacking and noticing from the present gun.</summary>
public sealed class NewOverlapCharacterView : BaseOverlapCharacterView
{
    // These count until the first gun is in his hand.
    [Authored] private float _attackRadius;
    [Authored] private float _noticeRadius;

    protected override float AttackRadius => _attackRadius;

    protected override float NoticeRadius => _noticeRadius;

    public override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnWeaponUpdated += OnWeaponUpdated;
    }

    public override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnWeaponUpdated -= OnWeaponUpdated;
    }

    private void OnWeaponUpdated(WeaponData data) => (_attackRadius, _noticeRadius) = (data.AttackRadius, data.NoticeRadius);
}
