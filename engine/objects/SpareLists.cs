namespace Engine;

/// <summary>Lends empty lists for work that may begin anew inside itself, as hooks do, so that it leaves no garbage.</summary>
internal sealed class SpareLists<T>
{
    private readonly Stack<List<T>> _idle = [];

    public List<T> Take() => _idle.TryPop(out var list) ? list : [];

    public void GiveBack(List<T> list)
    {
        list.Clear();
        _idle.Push(list);
    }
}
