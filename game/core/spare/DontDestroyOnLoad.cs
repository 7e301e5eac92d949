namespace Game.Core;

/// <summary>Keeps its object when the scene changes.</summary>
public sealed class DontDestroyOnLoad : Component
{
    protected override void OnEnable()
    {
        Transform.SetParent(null);
        Object.SurviveSceneLoads();
    }
}
