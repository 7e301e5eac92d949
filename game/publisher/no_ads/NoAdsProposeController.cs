namespace Game.UI;

/// <summary>The popup that offers the no-adverts packs, and nothing else.</summary>
public sealed class NoAdsProposeController : BaseController<NoAdsProposeModel, NoAdsProposeView>;

public sealed class NoAdsProposeModel : BaseModel;

public abstract class NoAdsProposeView : Initiable<NoAdsProposeModel>;
