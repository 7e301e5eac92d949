namespace Game.UI;

/// <summary>Offers, after a lost defence, to fight on for an advert or to try again. It only raises the choice on the bus.</summary>
public sealed class LoseUIController : BaseController<LoseUIModel, LoseView>;

public sealed class LoseUIModel : BaseModel;

public abstract class LoseView : Initiable<LoseUIModel>;
