namespace Game.Entity;

/// <summary>Multiplies one value of whoever holds it, for as long as the giver wants.</summary>
public interface IBoost
{
    BoostType GetType();

    float Apply(float value);
}
