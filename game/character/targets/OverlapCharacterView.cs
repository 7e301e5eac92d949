namespace Game.Entity;

/// <summary>Looks as far as the settings say, whatever he holds. A character has this one or the newer one.</summary>
public sealed class OverlapCharacterView : BaseOverlapCharacterView
{
    protected override float AttackRadius => Overlap.Radius;

    protected override float NoticeRadius => Overlap.NoticeRadius;
}
