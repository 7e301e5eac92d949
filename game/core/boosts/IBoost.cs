namespace Game.Entity;

/// <summary>Multiplies one value of its holder until its source removes it.</summary>
public interface IBoost
{
    BoostType GetType();

    float Apply(float value);
}
