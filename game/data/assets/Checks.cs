using System.Runtime.CompilerServices;

namespace Game.Data;

/// <summary>Short ways to refuse values that would break the game.</summary>
internal static class Checks
{
    extension(ContentCheck check)
    {
        /// <summary>Refuses 0 and less. The name of the field is taken from the expression.</summary>
        public void IsAbove0(float value, string orElse, [CallerArgumentExpression(nameof(value))] string field = "") =>
            check.That(value > 0, field, $"has to be above 0, or {orElse}.");

        /// <summary>Refuses levels that leave one out, begin elsewhere than at 1, or come twice.</summary>
        public void HasAllLevels(IEnumerable<int> levels, string field) => check.That(
            levels.Order().Index().All(level => level.Item == level.Index + 1) && levels.Any(),
            field, "has to hold each level once, from 1 on: upgrades end at the first that is missing.");
    }
}
