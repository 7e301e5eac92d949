namespace Game.Config;

/// <summary>The assets whose values can be changed from afar, by their places in these lists.</summary>
public sealed class JsonRemotesConfig : Asset;
