using Game.UI;

namespace Game.Components;

/// <summary>The plain button of most panels.</summary>
public class GeneralButton : BaseButton;
