/*
 * Gives one value as a percentage of another: 30 of 120 is 25.
 */
namespace Game;

public static class CalculatorHandler
{
    public static float GetPercentage(float currentValue, float maxValue) => currentValue * 100 / maxValue;
}
