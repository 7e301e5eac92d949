using System.Diagnostics.CodeAnalysis;

namespace Game.NPCs;

/// <summary>
/// Remembers the rescued companions: what each is doing, the seconds left on his timer, and his level. The records lie in
/// the preferences, apart from the saved game. Every change goes to the disk at once, as the wallet that paid for it does.
/// </summary>
public sealed class NPCSaveHandler(World world)
{
    private const string _npcSaveKey = "NPC_SAVE_DATA";

    private SaveData _npsSaveData = new();

    /// <summary>Stored as numbers: never reorder.</summary>
    public enum NPCState { Idle, Recovery, Upgrade, UpgradeComplete }

    public IReadOnlyList<SavedNPC> GetAllSavedNPCs => _npsSaveData.SavedNPC;

    public void InitializeSaveData()
    {
        if (StoredText.TryRead<SaveData>(world, _npcSaveKey, static data => data.IsSound, out var stored))
            _npsSaveData = stored;
    }

    /// <summary>Deletes what is stored. The records in memory stay, and the next change stores them again.</summary>
    public void CleanSaveData()
    {
        world.Preferences.Delete(_npcSaveKey);
        world.Preferences.Flush();
    }

    public bool IsContains(int id) => GetSavedNPCBy(id) is not null;

    /// <summary>Nothing for a companion who hasn't been rescued.</summary>
    public SavedNPC? GetSavedNPCBy(int id) => _npsSaveData.SavedNPC.Find(npc => npc.ID == id);

    public void SaveAsRescued(int id)
    {
        if (IsContains(id))
            return;

        _npsSaveData.AddNPC(new SavedNPC(id));
        Write();
    }

    public void SaveRecoveryUpdate(int id, int leftedDuration) => Update(id, NPCState.Recovery, leftedDuration);

    public void SaveAsRecovered(int id) => Update(id, NPCState.Idle, 0);

    public void SaveUpgradeUpdate(int id, int leftedDuration) => Update(id, NPCState.Upgrade, leftedDuration);

    /// <summary>The training is over, and waits to be claimed.</summary>
    public void SaveAsUpgraded(int id) => Update(id, NPCState.UpgradeComplete, 0);

    /// <summary>The training was claimed: one level up.</summary>
    public bool SaveAsUpgradeCompleted(int id, [NotNullWhen(true)] out SavedNPC? savedNPC)
    {
        savedNPC = GetSavedNPCBy(id);

        if (savedNPC is null)
            return false;

        savedNPC.State = NPCState.Idle;
        savedNPC.UpgradeLevel++;
        Write();
        return true;
    }

    /// <summary>For debugging: a companion counts as rescued and recovered.</summary>
    public void OverrideAllNPCs(int id)
    {
        if (GetSavedNPCBy(id) is { State: NPCState.Recovery })
            SaveAsRecovered(id);
        else
            SaveAsRescued(id);
    }

    private void Update(int id, NPCState state, int secondsLeft)
    {
        if (GetSavedNPCBy(id) is not { } npc)
            return;

        (npc.State, npc.Timer, npc.SavedLastTime) = (state, secondsLeft, GameStatics.Now);
        Write();
    }

    private void Write()
    {
        world.Preferences.SetText(_npcSaveKey, Json.Fields.Write(_npsSaveData));
        world.Preferences.Flush();
    }

    // The names and the order of the fields below are the stored format.

    public sealed class SaveData
    {
        private readonly List<SavedNPC> _savedNPC = [];

        public List<SavedNPC> SavedNPC => _savedNPC;

        internal bool IsSound => _savedNPC?.TrueForAll(static npc => npc is not null) == true;

        public void AddNPC(SavedNPC savedNPC) => _savedNPC.Add(savedNPC);
    }

    public sealed class SavedNPC(int id)
    {
        private readonly int _id = id;
        private NPCState _npcState;
        private int _timer;
        private int _upgradeLevel = 1;
        private DateTime _savedLastTime;

        public int ID => _id;

        public NPCState State { get => _npcState; set => _npcState = value; }

        /// <summary>Seconds left of a recovery or a training.</summary>
        public int Timer { get => _timer; set => _timer = value; }

        /// <summary>When so many were left; year 1 in older games.</summary>
        public DateTime SavedLastTime { get => _savedLastTime; set => _savedLastTime = value; }

        /// <summary>By now.</summary>
        public int SecondsLeft => CountdownClock.SecondsLeft(_timer, _savedLastTime);

        /// <summary>From 1; it never falls.</summary>
        public int UpgradeLevel { get => _upgradeLevel; set => _upgradeLevel = Math.Max(_upgradeLevel, value); }
    }
}
