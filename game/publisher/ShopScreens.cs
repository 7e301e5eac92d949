namespace Game.UI;

public sealed class ShopUIController : Component;

/// <summary>Offers to play without adverts.</summary>
public sealed class NoAdsProposeController : Component;

/// <summary>The button of the HUD that leads to this offer.</summary>
public sealed class NoAdsController : Component;

/// <summary>Offers to shorten a wait.</summary>
public sealed class SkipTimerController : Component;
