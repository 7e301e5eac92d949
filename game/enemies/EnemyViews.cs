namespace Game.Entity;

/// <summary>Does or shows one thing of an enemy.</summary>
public abstract class BaseEnemyView<T> : Initiable<T> where T : BaseEnemyModel;

/// <summary>
/// Fits every kind of enemy. It attaches its handlers once, for all lives of the enemy, and never detaches them.
/// </summary>
public abstract class GeneralEnemyView : BaseEnemyView<BaseEnemyModel>;

public abstract class ZombieView : BaseEnemyView<ZombieModel>;
