/*
 * Pairs a UI state with the UIType that selects it.
 */
namespace Game.Core;

public sealed class UIStateBundles(BaseUIState state, UIType type) : StatesBundle<BaseUIState, UIType>(state, type);
