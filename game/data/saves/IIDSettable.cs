using System.Globalization;

namespace Game;

/// <summary>
/// Something in a scene that saved games know by a number. It takes the number at the end of its object's name: "tree 101"
/// is 101 for ever.
/// </summary>
public interface IIDSettable : IHasDefaults
{
    uint GetID();

    /// <summary>For authors' tools only; a running game would save under the wrong number.</summary>
    void SetID_Editor(uint id);

    void IHasDefaults.SetDefaults()
    {
        var name = ((Component)this).Object.Name;

        if (uint.TryParse(name[(name.LastIndexOf(' ') + 1)..], NumberStyles.None, CultureInfo.InvariantCulture, out var id))
            SetID_Editor(id);
    }
}
