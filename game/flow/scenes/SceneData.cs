namespace Game.Core;

/// <summary>A scene as saves know it: its file may get another name, its id never changes.</summary>
[Authored]
public sealed class SceneData : Asset
{
    public required string ID { get; init; }

    public required string SceneName { get; init; }

    public override string ToString() => SceneName;
}
