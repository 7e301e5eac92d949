/*
 * Parses and tests the conditions of transitions. ReadAll splits a text at " and ", and Read turns
 * each piece into a parameter's index, a comparison character and a number, so that Holds only
 * looks up one value and compares it. Text that fits no form ends in a ContentException.
 */
using System.Globalization;

namespace Engine;

/// <summary>Something that has to hold before a figure goes from one state to another: "Motion", "!Motion", "Velocity > 0.5", "Weapon = 2".</summary>
internal readonly record struct Condition(int Parameter, char Comparison, float Value, bool IsTrigger)
{
    public bool Holds(ReadOnlySpan<float> values) => Comparison switch
    {
        '>' => values[Parameter] > Value,
        '<' => values[Parameter] < Value,
        '!' => values[Parameter] != Value,
        _ => values[Parameter] == Value,
    };

    /// <summary>Reads conditions joined by "and".</summary>
    public static Condition[] ReadAll(ContentNode node, ParameterList parameters) =>
        [.. node.Text.Split(" and ").Select(text => Read(text.Trim(), node, parameters))];

    private static Condition Read(string text, ContentNode node, ParameterList parameters)
    {
        var words = text.TrimStart('!').Split(' ');
        var parameter = parameters.Find(words[0], node);
        var isTrigger = parameters.IsTrigger(parameter);

        // A bare name means "not 0" and is the only form that keeps the trigger mark; "!Motion"
        // means "equal to 0".
        if (words.Length == 1)
            return text[0] == '!' ? new Condition(parameter, '=', 0, false) : new Condition(parameter, '!', 0, isTrigger);

        // The first character is enough to tell the comparisons apart: "Weapon != 2" is kept as
        // '!' and 2.
        if (words.Length == 3 && words[1] is "<" or ">" or "=" or "!=" && float.TryParse(words[2], CultureInfo.InvariantCulture, out var value))
            return new Condition(parameter, words[1][0], value, false);

        throw new ContentException($"{node}: \"{text}\" is no condition. Write \"Motion\", \"!Motion\", or a number like \"Velocity > 0.5\".");
    }
}
