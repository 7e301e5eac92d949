namespace Game.Entity;

/// <summary>Base of an enemy's views.</summary>
public abstract class BaseEnemyView<T> : Initiable<T> where T : BaseEnemyModel;

/// <summary>
/// Fits every kind of enemy. It attaches its handlers once, for all lives of the enemy, and never detaches them.
/// </summary>
public abstract class GeneralEnemyView : BaseEnemyView<BaseEnemyModel>;

public abstract class ZombieView : BaseEnemyView<ZombieModel>;
