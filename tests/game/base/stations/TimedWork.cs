/*
 * Gives tests one face for four kinds of paid work, so that the same steps can be run on each. Of
 * picks the subclass, which names the asset for price and length, the saved state for countdown
 * and reward, and the objects for zone and panels. A test calls Prepare to fund the work and walk
 * up, presses OrderButton, and later enters again to press ClaimButton. Nearly everything is
 * looked up on each read through the visit's current run, so an instance outlives restarts. The
 * buttons are null while they cannot be seen.
 */
using Engine;
using Game;
using Game.Data;
using Game.Entity;
using Game.Shelter;
using Game.UI;
using SaveLoadSystem;

namespace Tests.Base;

/// <summary>One kind of paid work with a countdown, as a player meets it. A new kind needs a subclass and a line in <see cref="Of"/>.</summary>
public abstract class TimedWork(StationVisit visit)
{
    /// <summary>Of each resource, before the work is paid.</summary>
    public const int Savings = 1000;

    public static readonly string[] Stations = ["tool", "gun", "craft"];
    public static readonly string[] Kinds = [.. Stations, "shelter"];
    /// <summary>
    /// The order matters: WalletAfterwards returns its amounts in the same order, and CraftWork
    /// writes them out by position.
    /// </summary>
    public static readonly string[] Resources = ["wood", "iron", "plastic", "rubber", "glass"];

    /// <summary>The length of the work that <see cref="Prepare"/> sets up: a minute at least.</summary>
    public abstract int Seconds { get; }

    /// <summary>
    /// For the whole order, not for a single piece.
    /// </summary>
    public abstract IEnumerable<ResourceCapacity> Price { get; }

    /// <summary>What the wallet holds of each of the <see cref="Resources"/> once the work is paid and claimed.</summary>
    public virtual int[] WalletAfterwards => [.. Resources.Select(name => Savings - PriceOf(name))];

    /// <summary>
    /// Tells whether a short remainder may be skipped for nothing; where it is false, the same
    /// remainder takes an advert.
    /// </summary>
    public virtual bool HasFreeSkip => true;

    /// <summary>From the saved game; none unless the countdown runs.</summary>
    public abstract int? SecondsLeft { get; }

    /// <summary>How often the reward was given.</summary>
    public abstract int Rewards { get; }

    public abstract BoxCollider Zone { get; }

    /// <summary>Holds the station's panels.</summary>
    public abstract SceneObject Panels { get; }

    public virtual SceneObject? OrderButton => Shown("Apply");

    public virtual SceneObject? ClaimButton => Shown("Claim button");

    public SceneObject? SkipButton => Panels.GetInChildren<AdvertisementButton>()?.Object;

    public SceneObject? GemButton => Panels.GetInChildren<GemButton>()?.Object;

    protected StationVisit Visit => visit;

    public static TimedWork Of(string kind, StationVisit visit) => kind switch
    {
        "tool" => new ToolWork(visit),
        "gun" => new GunWork(visit),
        "craft" => new CraftWork(visit),
        "shelter" => new ShelterWork(visit),
        _ => throw new ArgumentException(kind),
    };

    /// <summary>Fills the wallet and walks up to the offer.</summary>
    public virtual void Prepare()
    {
        Visit.SetWallet([.. Resources.Select(name => (name, Savings))]);
        Enter();
    }

    public void Enter(float thenSeconds = 0.8f) => Visit.GoTo(Zone.Transform.Position, thenSeconds);

    public SceneObject? Shown(string name) => StationVisit.Shown(Panels, name);

    /// <summary>
    /// A resource that is not part of the price gives 0, so its savings are expected to stay at
    /// 1000.
    /// </summary>
    public int PriceOf(string resource) => Price.Where(price => price.Data.Name == resource).Sum(price => price.Capacity);

    protected T Get<T>(string asset) where T : Asset => Visit.World.Assets.Get<T>(asset);

    /// <summary>
    /// Inactive triggers are included, so the zone is found even while its station is closed or
    /// blocked.
    /// </summary>
    protected BoxCollider ZoneOf<T>() where T : Component => Visit.Run.Find<T>().Object.GetInChildren<WorkshopeTrigger>(includeInactive: true)!.Get<BoxCollider>()!;

    private sealed class ToolWork(StationVisit visit) : TimedWork(visit)
    {
        public override int Seconds => (int)Get<ToolData>("heavy_saw").Duration.TotalSeconds;

        public override IEnumerable<ResourceCapacity> Price => Get<ToolData>("heavy_saw").Resources;

        public override int? SecondsLeft => CharacterSaveHandler.ToolProgression == UpgradeProgressType.Upgrade ? CharacterSaveHandler.ToolLeftDuration : null;

        /// <summary>
        /// Prepare sets level 4, so this is 0 until the claim lifts the level to 5, and 2 would
        /// mean a reward given twice.
        /// </summary>
        public override int Rewards => CharacterSaveHandler.ToolLevel - 4;

        public override BoxCollider Zone => ZoneOf<ToolWorkshopController>();

        public override SceneObject Panels => Visit.Run.Find<ToolUpgradeCanvasController>().Object;

        public override void Prepare()
        {
            // The level has to be set before he walks up, so that the offer is for the tool that
            // Seconds and Price describe.
            Visit.Run.Saved.Tool.Level = 4;
            base.Prepare();
        }
    }

    private sealed class GunWork(StationVisit visit) : TimedWork(visit)
    {
        public override int Seconds => (int)Get<WeaponData>("gun_6").Duration.TotalSeconds;

        public override IEnumerable<ResourceCapacity> Price => Get<WeaponData>("gun_6").Resources;

        public override int? SecondsLeft => CharacterSaveHandler.WeaponProgression == UpgradeProgressType.Upgrade ? CharacterSaveHandler.WeaponLeftDuration : null;

        /// <summary>
        /// Counts from the level 5 that Prepare sets, so one claimed gun gives 1.
        /// </summary>
        public override int Rewards => CharacterSaveHandler.WeaponLevel - 5;

        public override BoxCollider Zone => ZoneOf<WeaponWorkshopController>();

        public override SceneObject Panels => Visit.Run.Find<WeaponUpgradeCanvasController>().Object;

        public override void Prepare()
        {
            Visit.Run.Saved.Weapon.Level = 5;
            base.Prepare();
        }
    }

    /// <summary>
    /// Orders ten pieces at once, so length and price are ten times those of the recipe, and the
    /// reward is counted in resources instead of levels.
    /// </summary>
    private sealed class CraftWork(StationVisit visit) : TimedWork(visit)
    {
        private const int Pieces = 10;

        public override int Seconds => Pieces * (int)Recipe.Duration.TotalSeconds;

        public override IEnumerable<ResourceCapacity> Price => [Recipe.CraftSwapRequest.ResourceIn with { Capacity = Pieces * Recipe.CraftSwapRequest.ResourceIn.Capacity }];

        /// <summary>
        /// Wood pays for the order and each piece adds one plastic, so plastic ends at 1010 and the
        /// other three stay at 1000.
        /// </summary>
        public override int[] WalletAfterwards => [Savings - PriceOf("wood"), Savings, Savings + Pieces, Savings, Savings];

        public override bool HasFreeSkip => false;

        /// <summary>
        /// Both lookups have to succeed and the phase has to be the running one; otherwise there is
        /// no countdown.
        /// </summary>
        public override int? SecondsLeft => CraftSaveHandler.TryGetProgression(1, out var phase) && phase == CraftProgressType.Upgrade && CraftSaveHandler.TryGetLeftDuration(1, out var left) ? left : null;

        /// <summary>
        /// One full order gives (1010 - 1000) / 10 = 1. Whole division turns anything short of ten
        /// pieces into 0.
        /// </summary>
        public override int Rewards => (Visit.Wallet("plastic") - Savings) / Pieces;

        public override BoxCollider Zone => ZoneOf<CraftController>();

        public override SceneObject Panels => Visit.Run.Find<CraftCanvasController>().Object;

        public override SceneObject? OrderButton => Shown("Craft");

        private CraftData Recipe => Get<CraftData>("make_plastic");

        public override void Prepare()
        {
            base.Prepare();
            // The slider is set after walking up, because the search skips inactive objects and so
            // needs the panel to be open.
            Panels.GetInChildren<Slider>()!.Value = Pieces;
        }
    }

    private sealed class ShelterWork(StationVisit visit) : TimedWork(visit)
    {
        public override int Seconds => (int)Get<ShelterLevelData>("house").BuildTime.ToTimeSpan().TotalSeconds;

        public override IEnumerable<ResourceCapacity> Price => Get<ShelterLevelData>("house").OpenResources;

        /// <summary>
        /// The remainder is cut to whole seconds, so it can read up to one second low.
        /// </summary>
        public override int? SecondsLeft => ShelterSaveHandler.IsBuildingNow() ? (int)ShelterSaveHandler.GetLeftTime().ToTimeSpan().TotalSeconds : null;

        /// <summary>
        /// The level index serves as the count, as these visits start at level 0 and each claim
        /// moves it on by one.
        /// </summary>
        public override int Rewards => ShelterSaveHandler.GetCurrentLevelIndex();

        public override BoxCollider Zone => Visit.Run.Find<ShelterController>().Object.Find("Tile")!.Get<BoxCollider>()!;

        public override SceneObject Panels => Visit.Run.Find<ShelterUpgradeCanvas>().Object;

        public override SceneObject? OrderButton => Shown("Build");

        public override void Prepare()
        {
            // Entering has an effect just when the tile's collider runs, and that can take a
            // moment after the scene has loaded.
            Visit.Run.Until(() => Zone.IsRunning);
            base.Prepare();
            // Batteries and people are not among the Resources, so the savings do not cover them.
            // Exactly the price is given.
            Visit.Run.Give("battery", PriceOf("battery"));
            Visit.Run.Give("people", PriceOf("people"));

            // The order button comes up once all four windows are paid. The second quick press on
            // each must take nothing more, which a later comparison with WalletAfterwards would
            // reveal.
            foreach (var window in (string[])["First", "Second", "Third", "Fourth"])
                Visit.Press(Shown(window)!.GetInChildren<FixButton>()!.Object, times: 2);
        }
    }
}
