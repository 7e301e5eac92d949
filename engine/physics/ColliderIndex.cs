using System.Numerics;

namespace Engine;

/// <summary>All colliders that are switched on, by layer, at the pose they have at the moment of a query.</summary>
internal sealed class ColliderIndex
{
    private readonly ColliderTable[] _solids = NewTables();
    private readonly ColliderTable[] _triggers = NewTables();
    private int _lastPresence;

    /// <summary>Colliders that have moved or changed since the last look.</summary>
    public List<Collider> Changed { get; } = [];

    public void Add(Collider collider)
    {
        collider.Presence = ++_lastPresence;
        List(collider);
    }

    public void Remove(Collider collider)
    {
        collider.Presence = 0;
        Unlist(collider);
    }

    /// <summary>Finds the collider's new place after a change of its layer or kind.</summary>
    public void Relist(Collider collider)
    {
        Unlist(collider);
        List(collider);
    }

    /// <summary>Appends the colliders on chosen layers whose boxes touch a box.</summary>
    public void FindInBox(in Bounds box, LayerMask mask, bool triggers, List<Collider> found)
    {
        Refresh();

        for (var layers = mask.Bits; layers != 0; layers &= layers - 1)
        {
            var layer = BitOperations.TrailingZeroCount(layers);
            _solids[layer].FindInBox(box, found);

            if (triggers)
                _triggers[layer].FindInBox(box, found);
        }
    }

    /// <summary>Appends the colliders on chosen layers whose boxes a ray goes through.</summary>
    public void FindOnRay(Vector3 origin, Vector3 direction, float length, LayerMask mask, bool triggers, List<Collider> found)
    {
        Refresh();

        for (var layers = mask.Bits; layers != 0; layers &= layers - 1)
        {
            var layer = BitOperations.TrailingZeroCount(layers);
            _solids[layer].FindOnRay(origin, direction, length, found);

            if (triggers)
                _triggers[layer].FindOnRay(origin, direction, length, found);
        }
    }

    /// <summary>Appends all triggers.</summary>
    public void FindTriggers(List<Collider> found)
    {
        foreach (var table in _triggers)
            table.FindAll(found);
    }

    /// <summary>Appends the solid colliders on chosen layers.</summary>
    public void FindSolids(LayerMask mask, List<Collider> found)
    {
        Refresh();

        for (var layers = mask.Bits; layers != 0; layers &= layers - 1)
            _solids[BitOperations.TrailingZeroCount(layers)].FindAll(found);
    }

    /// <summary>Takes note of everything that has moved.</summary>
    public void Refresh()
    {
        foreach (var collider in Changed)
        {
            if (!collider.HasChanged)
                continue;

            collider.Update();
            collider.Table!.Set(collider.Place, collider.Shape.Bounds);
        }

        Changed.Clear();
    }

    private void List(Collider collider)
    {
        collider.Table = (collider.IsTrigger ? _triggers : _solids)[collider.Object.Layer];
        collider.Place = collider.Table.Add(collider);
        collider.HasChanged = true;
        Changed.Add(collider);
    }

    private static void Unlist(Collider collider)
    {
        collider.Table!.Remove(collider.Place);
        collider.Table = null;
        collider.HasChanged = false;
    }

    private static ColliderTable[] NewTables()
    {
        var tables = new ColliderTable[Layers.Count];

        for (var layer = 0; layer < tables.Length; layer++)
            tables[layer] = new ColliderTable();

        return tables;
    }
}
