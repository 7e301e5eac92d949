namespace Game.UI;

/// <summary>After a lost defence the player chooses: watch an advert and fight on, or try again. Others do what he wants.</summary>
public sealed class LoseUIController : BaseController<LoseUIModel, LoseView>;

public sealed class LoseUIModel : BaseModel;

public abstract class LoseView : Initiable<LoseUIModel>;
