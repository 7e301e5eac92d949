namespace Game.UI;

/// <summary>There is no advert to watch at the moment.</summary>
public sealed class NoAdsMessage : BaseMessage;
