namespace Game.UI;

/// <summary>Tells the player that no advert is available.</summary>
public sealed class NoAdsMessage : BaseMessage;
