/*
 * Keeps the time marks that decide when an interstitial may appear. Start must run first, because
 * it sets them all to the current game time. Until the start phase ends only the time since Start
 * counts; a counted interstitial ends that phase, and the closing of a rewarded advert can. The
 * settings are read anew at each check, so replaced values apply at once.
 */
namespace Game;

/// <summary>
/// Decides whether enough game time has passed for an interstitial: at first since the start, and after the first advert since
/// the last interstitial and the last rewarded one.
/// </summary>
internal sealed class InterstitialTiming(World world)
{
    private double _gameStartTime;
    private double _lastInterstitialTime;
    private double _lastRewardedTime;
    private int _interstitalCounter;
    private bool _skipStartInterstitialAds;

    public bool IsDue => _skipStartInterstitialAds
        ? Now - _lastInterstitialTime >= Gap && Now - _lastRewardedTime >= Config.after_rewarded
        : Now - _gameStartTime >= StartDelay;

    private static VantrelAdsConfig Config => VantrelRemoteConfig.adsConfig;

    private double Now => world.Time.Now;

    /// <summary>
    /// The first-start delay applies until a start phase has ended in this or an earlier run, which
    /// the preference remembers. A value of 0 or less falls back to after_start.
    /// </summary>
    private int StartDelay =>
        world.Preferences.GetInt(VantrelKeys.StartPhaseOver) == 0 && Config.after_first_start > 0 ? Config.after_first_start : Config.after_start;

    /// <summary>
    /// With gaps of 60 and 90 and a between_interstitial of 120, the first counted interstitial is
    /// followed by 60, the second by 90 and later ones by 120. A count of 0, as when a rewarded
    /// advert ended the start phase, also gives 120.
    /// </summary>
    private int Gap => Config.between_interstitial_array is { } gaps && _interstitalCounter >= 1 && _interstitalCounter <= gaps.Count
        ? gaps[_interstitalCounter - 1]
        : Config.between_interstitial;

    public void Start() => _gameStartTime = _lastInterstitialTime = _lastRewardedTime = Now;

    public void CountInterstitial()
    {
        _interstitalCounter++;
        NoteInterstitial();
        EndStartPhase();
    }

    /// <summary>
    /// Restarts the gap without moving on in the list of gaps. During the start phase IsDue doesn't
    /// look at this mark.
    /// </summary>
    public void NoteInterstitial() => _lastInterstitialTime = Now;

    public void NoteRewarded() => _lastRewardedTime = Now;

    public void NoteRewardedClosed()
    {
        if (Now + Config.after_rewarded > StartDelay)
            EndStartPhase();

        NoteRewarded();
    }

    private void EndStartPhase()
    {
        _skipStartInterstitialAds = true;
        world.Preferences.SetInt(VantrelKeys.StartPhaseOver, 1);
        world.Preferences.Flush();
    }
}
