using System.Diagnostics.CodeAnalysis;

namespace Game.Config;

public readonly record struct ToolLevelContainer
{
    [Authored] private readonly List<ToolData> _toolLevelDatas;

    internal IEnumerable<int> Levels => _toolLevelDatas.Select(tool => tool.Level);

    /// <summary>False beyond the last level.</summary>
    public bool TryGetToolBy(int level, [MaybeNullWhen(false)] out ToolData toolData)
    {
        toolData = _toolLevelDatas.Find(tool => tool.Level == level);
        return toolData is not null;
    }

    /// <summary>The best one up to a level. A save may be ahead of the content.</summary>
    public bool TryGetBestToolUpTo(int level, [MaybeNullWhen(false)] out ToolData toolData)
    {
        toolData = _toolLevelDatas.Where(tool => tool.Level <= level).MaxBy(tool => tool.Level);
        return toolData is not null;
    }
}
