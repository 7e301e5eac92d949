/*
 * Gives the abstract BaseProgressBar a concrete type and adds no behaviour.
 */
namespace Game.UI;

public sealed class ProgressBar : BaseProgressBar;
