namespace Game.Entity;

/// <summary>An observer that shows its target once in a whole game. Its id is the number at the end of its object's name.</summary>
public abstract class BaseSaveObserver : BaseObserver, IIDSettable
{
    [Authored]
    public uint ID { get; private set; }

    public uint GetID() => ID;

    public void SetID_Editor(uint id) => ID = id;

    protected override void OnStart() => Run(RemoveIfShown());

    protected override void Observe()
    {
        if (ObserversSaveHandler.IsContains(ID))
            return;

        base.Observe();
        ObserversSaveHandler.AddID(ID);
    }

    private IEnumerator<Wait> RemoveIfShown()
    {
        yield return Wait.EndOfFrame;

        if (ObserversSaveHandler.IsContains(ID))
            DestroyNow();
    }
}
