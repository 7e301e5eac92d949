/*
 * Carries numbers between lists of game assets and the texts of the remote configuration. Each
 * Write method hands RemoteValues one text from Remote, the name of the array in it, the matching
 * list and a callback that puts one record into one asset. Each Read method goes the other way
 * with the same list and name, and turns assets into records, except for the one that logs the
 * received configuration itself. Tools and weapons share one helper for writing, and the turrets
 * share a pair of helpers, so a new kind of turret needs only a list and two short methods.
 */
namespace Game.Config;

/// <summary>
/// Assets that the remote configuration can override, each by its place in these lists: never reorder them. Of the operations,
/// the game itself uses <see cref="WriteNPCJson"/>; those that read log the present values, as a model for new ones.
/// </summary>
public sealed class JsonRemotesConfig : Asset
{
    /// <summary>
    /// Shared by tools, weapons and turret upgrades. Each has a text of its own in Remote, so the
    /// common name doesn't mix them up.
    /// </summary>
    private const string Upgrades = "_upgrades";
    private const string Turrets = "_serializableTurrets";

    [Authored] private readonly List<ToolData> _toolLevelDatas = [];
    [Authored] private readonly List<WeaponData> _weapons = [];
    [Authored] private readonly List<TurretBuildData> _turretBuilds = [];
    [Authored] private readonly List<TurretUpgradeData> _turretUpgrades = [];
    [Authored] private readonly List<CraftData> _crafts = [];
    [Authored] private readonly List<WaveSequenceData> _waves = [];
    /// <summary>
    /// NPCLevels flattens these, so a place counts levels, not companions. If the first has 3
    /// upgrades, the second one's first level is at index 3, and a fourth upgrade for the first
    /// moves it to 4.
    /// </summary>
    [Authored] private readonly List<NPCData> _npc = [];
    [Authored] private readonly List<BallisticTurretData> _ballisticTurrets = [];
    [Authored] private readonly List<BoostTurretData> _boostTurrets = [];
    [Authored] private readonly List<ColtTurretData> _coltTurrets = [];
    [Authored] private readonly List<FlamethrowerTurretData> _flamethrowerTurrets = [];
    [Authored] private readonly List<FreezerTurretData> _freezerTurrets = [];
    /// <summary>
    /// Frost turrets are FPSZoneData and tesla turrets are DPSZoneData: the names differ by one
    /// letter, and both lists fit WriteTurrets.
    /// </summary>
    [Authored] private readonly List<FPSZoneData> _frostAroundTurrets = [];
    [Authored] private readonly List<LazerTurretData> _lazerTurrets = [];
    [Authored] private readonly List<DPSZoneData> _teslaTurrets = [];

    /// <summary>
    /// Looked up at every access and not kept, so a write takes what the manager holds at that
    /// moment.
    /// </summary>
    private static RemoteGameConfig Remote => VantrelManager.remoteConfig;

    /// <summary>All levels of the first companion, then those of the second, and so on.</summary>
    private List<NPCUpgradeData> NPCLevels => [.. _npc.SelectMany(npc => npc.Upgrades)];

    public void WriteJsonRemotes() => WriteNPCJson();

    /// <summary>
    /// NPCLevels is a new list at each call, so values reach the companions only through the level
    /// objects in it.
    /// </summary>
    public void WriteNPCJson() => RemoteValues.Write<NPCUpgradeData, NPCJsonRemoteFormat>(Remote.NPC, "_npcRemotes", NPCLevels, static (level, item) =>
    {
        // A record is taken whole or not at all: with health 0 and damage 5, the damage is dropped
        // too. The other levels still get theirs.
        if (item.Health > 0)
            level.SetRemotes(item.Health, item.Damage, item.RecoveryTimer);
        else
            GameStatics.World.Log.Error($"The remote values _npcRemotes have no health for {level}, which keeps its own values.");
    });

    public void WriteToolJson() => WriteUpgrades(Remote.ToolUpgrade, _toolLevelDatas);

    public void WriteWeaponJson() => WriteUpgrades(Remote.WeaponUpgrade, _weapons);

    public void WriteTurretBuildJson() => RemoteValues.Write<TurretBuildData, AchievementСondition>(
        Remote.TurretBuilds, "_builds", _turretBuilds, static (site, condition) => site.Set(condition));

    public void WriteTurretUpgradesJson() => RemoteValues.Write<TurretUpgradeData, TurretUpgradeCondition>(
        Remote.TurretUpgrades, Upgrades, _turretUpgrades, static (step, condition) => step.Set(condition));

    public void WriteCraftsJson() => RemoteValues.Write<CraftData, CraftCondition>(
        Remote.Crafts, "_crafts", _crafts, static (station, condition) => station.Set(condition));

    public void WriteWavesJson() => RemoteValues.Write<WaveSequenceData, WaveCondition>(
        Remote.Waves, "_waves", _waves, static (wave, condition) => wave.Set(condition));

    /// <summary>
    /// The compiler checks only that the record is some BaseSerializableTurret and the list holds
    /// some GeneralTurretData. Keep record, text and list of the same kind of turret in each of
    /// these calls.
    /// </summary>
    public void WriteBallisticJson() => WriteTurrets<BallisticSerializableTurret>(Remote.BallisticTurrets, _ballisticTurrets);

    public void WriteBoostJson() => WriteTurrets<BoostSerializableTurret>(Remote.BoostTurrets, _boostTurrets);

    public void WriteColtJson() => WriteTurrets<ColtSerializableTurret>(Remote.ColtTurrets, _coltTurrets);

    public void WriteTeslaJson() => WriteTurrets<TeslaSerializableTurret>(Remote.TeslaTurrets, _teslaTurrets);

    public void WriteFlamethrowerJson() => WriteTurrets<FlamethrowerSerializableTurret>(Remote.FlamethrowerTurrets, _flamethrowerTurrets);

    public void WriteFrostAroundJson() => WriteTurrets<FrostAroundSerializableTurret>(Remote.FrostAroundTurrets, _frostAroundTurrets);

    public void WriteFreezerJson() => WriteTurrets<FreezerSerializableTurret>(Remote.FreezerTurrets, _freezerTurrets);

    public void WriteLazerJson() => WriteTurrets<LazerSerializableTurret>(Remote.LazerTurrets, _lazerTurrets);

    /// <summary>
    /// Logs the configuration as it was received, not the values that the assets hold now.
    /// </summary>
    public void ReadRemoteConfigJson() => GameStatics.World.Log.Message(Json.Fields.Write(Remote));

    /// <summary>
    /// Takes the three values in the order in which WriteNPCJson passes them to SetRemotes.
    /// </summary>
    public void ReadNPCJson() => RemoteValues.Read(
        "_npcRemotes", NPCLevels, static level => new NPCJsonRemoteFormat(level.Health, level.Damage, level.RecoveryTimer));

    public void ReadToolJson() => RemoteValues.Read(Upgrades, _toolLevelDatas, static tool => tool.AchievemenеСondition);

    public void ReadWeaponJson() => RemoteValues.Read(Upgrades, _weapons, static weapon => weapon.AchievemenеСondition);

    public void ReadTurretBuildJson() => RemoteValues.Read("_builds", _turretBuilds, static site => site.AchievementСondition);

    /// <summary>
    /// The counterpart of WriteTurretUpgradesJson, in spite of its name.
    /// </summary>
    public void ReadTurretUpdateJson() => RemoteValues.Read(Upgrades, _turretUpgrades, static step => step.TurretUpgradeCondition);

    public void ReadCraftsJson() => RemoteValues.Read("_crafts", _crafts, static station => station.CraftCondition);

    public void ReadWavesJson() => RemoteValues.Read("_waves", _waves, static wave => wave.WaveCondition);

    public void ReadBallisticJson() => ReadTurrets(_ballisticTurrets);

    public void ReadBoostJson() => ReadTurrets(_boostTurrets);

    public void ReadColtJson() => ReadTurrets(_coltTurrets);

    public void ReadTeslaJson() => ReadTurrets(_teslaTurrets);

    public void ReadFlamethrowerJson() => ReadTurrets(_flamethrowerTurrets);

    public void ReadFrostAroundJson() => ReadTurrets(_frostAroundTurrets);

    public void ReadFreezerJson() => ReadTurrets(_freezerTurrets);

    public void ReadLazerJson() => ReadTurrets(_lazerTurrets);

    private static void WriteUpgrades(string? text, IReadOnlyList<BaseUpgradeData> levels) => RemoteValues.Write<BaseUpgradeData, AchievementСondition>(
        text, Upgrades, levels, static (level, condition) => level.Set(condition));

    private static void WriteTurrets<T>(string? text, IReadOnlyList<GeneralTurretData> levels) where T : BaseSerializableTurret =>
        RemoteValues.Write<GeneralTurretData, T>(text, Turrets, levels, static (level, record) => level.SetSerializableFormat(record));

    /// <summary>
    /// The cast makes Read infer object as the type of the records. A serializer that goes by the
    /// declared type could otherwise leave out what only one kind of turret has.
    /// </summary>
    private static void ReadTurrets(IReadOnlyList<GeneralTurretData> levels) =>
        RemoteValues.Read(Turrets, levels, static level => (object)level.GetSerializableFormat());
}
