/*
 * Runs the weapon progress screen from each enabling to its own deactivation. It reads the saved
 * weapon level, takes the level below as the old one, and hands both to the model, whose events
 * drive the views. A coroutine then waits, raises the disappear event and completes. Failure ends
 * in the same Complete call, so the result event is raised on either path. The saved level has to
 * be raised before the screen is enabled.
 */
using Game.Events;
using Game.MVC;

namespace Game.UI;

/// <summary>Shows the claimed gun on the wheel of all levels for some seconds, then hides itself and lets the workshop go on.</summary>
public sealed class WeaponProgressUIController : Controller<WeaponProgressUIModel>, IChecked
{
    [Authored] private readonly WeaponProgressInspector _inspector = new();

    [Inject] private readonly SoundHandler _soundHandler = null!;

    private WeaponProgressUIModel Model => model!;

    /// <summary>
    /// With 6 cells the range yields -1 to 5. Index -1 is needed because the wheel moves a cell
    /// from slot 0 one further to the left.
    /// </summary>
    void IChecked.Check(ContentCheck check) => check.That(
        Enumerable.Range(-1, _inspector.UpgradeCells.Count + 1).All(slot => _inspector.PositionPresets.Exists(preset => preset.Index == slot)),
        "Inspector.PositionPresets",
        $"needs a slot for each index from -1 to {_inspector.UpgradeCells.Count - 1}, or a cell would vanish from the wheel.");

    protected override void ModelInitialize() => model = new WeaponProgressUIModel();

    protected override void ViewsInitialize()
    {
        InitializeView(new CeilsHandlerWeaponProgressUIView(Model, _inspector, World.Tweens));
        InitializeView(new HeadlineWeaponProgressUIView(Model, _inspector));
        InitializeView(new DamageWeaponProgressUIView(Model, _inspector));
        InitializeView(new ProgressionWeaponProgressUIView(Model, _inspector, World.Tweens));
        InitializeView(new SoundsWeaponProgressUpgradeView(Model, _soundHandler));
        InitializeView(new AppearanceWeaponProgressUpgradeView(Model, _inspector));
    }

    protected override void OnEnable()
    {
        var levels = GameConfig.Instance.Weapon.LevelWeaponContainer;
        var level = CharacterSaveHandler.WeaponLevel;

        // The save already holds the new level: at 7 the step shown is 6 to 7. If either level is
        // missing there is nothing to compare.
        if (!levels.TryGetWeaponBy(level - 1, out var current) || !levels.TryGetWeaponBy(level, out var next))
        {
            World.Log.Error("Weapon progress UI level datas initializing failed!");
            Complete();
            return;
        }

        // Comes before the appear event, so that the views hold the old level's values when the
        // fade in starts.
        Model.CallInitialzieEvent(current, next, isNewWeaponType: current.WeaponType != next.WeaponType);
        Model.CallAppearEvent();
        Run(Close());
    }

    private IEnumerator<Wait> Close()
    {
        yield return Wait.Seconds(_inspector.LifeTime);
        Model.CallDisappearEvent();
        // The fade out takes this long, and deactivating earlier would cut it off. With a LifeTime
        // of 4 and a fade of 0.5 the screen completes after about 4.5 seconds.
        yield return Wait.Seconds(_inspector.AppearDuration);
        Complete();
    }

    private void Complete()
    {
        EventHolder<UpgradeWeaponEvents.OnResultComplete>.CallEvent(new());
        Deactivate();
    }
}
