namespace Game.Entity;

/// <summary>Marks an enemy that waits for its wave as asleep, which tells the player why it neither attacks nor is shot at.</summary>
public sealed class DozeEnemyView : GeneralEnemyView
{
    [Authored] private readonly SceneObject _sign = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnWaveAwaitSpawn += () => _sign.SetActive(true);
        Model.OnFenceScan += Wake;
        Model.OnInit += Wake;
    }

    private void Wake() => _sign.SetActive(false);
}
