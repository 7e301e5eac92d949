namespace Engine;

/// <summary>Neighbouring characters of one face, style and direction.</summary>
internal readonly record struct TextRun(int Start, int Length, FontFace Face, short Style, byte Level)
{
    /// <summary>Turns round everything from each level up, from the highest to the lowest odd one.</summary>
    public static void PutInVisualOrder(List<TextRun> runs)
    {
        for (var level = 2; level > 0; level--)
        {
            for (var i = 0; i < runs.Count; i++)
            {
                var end = i;

                while (end < runs.Count && runs[end].Level >= level)
                    end++;

                if (end > i)
                    runs.Reverse(i, end - i);

                i = Math.Max(end, i);
            }
        }
    }
}
