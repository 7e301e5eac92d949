namespace Game.UI;

/// <summary>A workshop's progress panel, with the icon of the level that is made.</summary>
public abstract class UpgradeProgressionController<TKind> : BaseWorkshopProgressionController<TKind> where TKind : IUpgrades
{
    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.UpgradeData = TKind.Next;

        if (model.UpgradeData is { } data)
            model.CallIconSetEvent(data.Icon);
    }
}

public sealed class ToolProgressionController : UpgradeProgressionController<ToolUpgrades>;

public sealed class WeaponProgressionController : UpgradeProgressionController<WeaponUpgrades>;
