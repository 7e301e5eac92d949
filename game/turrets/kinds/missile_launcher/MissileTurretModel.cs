namespace Game.Entity;

public sealed class MissileTurretModel : TurretModel<MissileTurretData>
{
    /// <summary>The tubes rise for a salvo.</summary>
    public event Action? OnAttackPreparationStart;

    /// <summary>The salvo follows at once.</summary>
    public event Action? OnAttackPreparationEnd;

    public MissileTurretData TurretData => Data;

    public void CallOnAttackPreparationStart() => OnAttackPreparationStart?.Invoke();

    public void CallOnAttackPreparationEnd() => OnAttackPreparationEnd?.Invoke();
}
