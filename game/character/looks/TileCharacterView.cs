namespace Game.Entity;

/// <summary>Keeps the ring that content gave it, unless the gun changes while it is shown. A character has this one or the newer one.</summary>
public sealed class TileCharacterView : BaseTileCharacterView;
