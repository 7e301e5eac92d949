/*
 * Common base for views that carry out the model's fades.
 */
namespace Game.UI;

public abstract class FadeView : Initiable<FadeModel>;
