/*
 * Puts a perk into one of five modes, and turns a press into what that mode allows. Initialize
 * comes first, takes the level and the perk and clears what earlier animations left; then the
 * caller picks a mode, and SetMode applies its look at once. A selectable card acts on release, a
 * blocked or reseted one on a click. SetApplyMode and SetRejectMode end an offer with a tween and
 * leave Mode as it is.
 */
using Game.Components;

namespace Game.UI;

/// <summary>Shows one perk, and is the button that chooses it: at a level-up, and on the roadmap.</summary>
public sealed class PerkCard : BaseButton
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Image _selectedEdges = null!;
    [Authored] private readonly Image _resetedEdges = null!;
    [Authored] private readonly Image _blackFade = null!;
    [Authored] private readonly Image _lock = null!;
    [Authored] private readonly Image _glow = null!;
    [Authored] private readonly Label _description = null!;
    [Authored] private readonly ParticleSystem _chooseFX = null!;
    [Authored, FillsItself] private readonly ProposeBounceAnimator _proposeBounce = null!;
    [Authored] private readonly UiRect _content = null!;
    [Authored, FillsItself] private readonly AudioSource _selectAudio = null!;

    [Authored] private readonly float _resetedContentSize = 0.94f;
    [Authored] private readonly float _rejectFadeValue = 0.5f;
    [Authored] private readonly float _closedFadeValue = 0.3f;
    [Authored] private readonly float _applyScaleFactor = 1.1f;
    [Authored] private readonly float _rejectScaleFactor = 0.88f;

    /// <summary>Real seconds of the apply and reject animations.</summary>
    [Authored] private readonly float _duration = 0.25f;
    [Authored] private readonly Ease _curve = Ease.OutQuad;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;
    [Inject] private readonly LevelsRoadmapController _levelsRoadmap = null!;

    private VirtualCharacterLevel _level = null!;
    private Perk _perk = null!;
    private Tween _setModeSeq;

    public enum CardMode
    {
        /// <summary>Offered at a level-up.</summary>
        Selectable,
        Selected,

        /// <summary>The perk's level is not reached yet.</summary>
        Closed,

        /// <summary>The other perk of the level was chosen; switching has a price.</summary>
        Blocked,

        /// <summary>The player may choose between the level's perks again for free.</summary>
        Reseted,
    }

    public CardMode Mode { get; private set; }

    /// <summary>
    /// Reads the receiver alone, but also writes the press animation and sound, so a card that
    /// can't be pressed gives no feedback either.
    /// </summary>
    private bool IsPressable
    {
        get => clickReceiver.Interactable;
        set => clickReceiver.Interactable = _isPressAnimated = _isPressSound = value;
    }

    /// <summary>Keeps the mode: the caller sets that next.</summary>
    public void Initialize(VirtualCharacterLevel level, Perk perk)
    {
        (_level, _perk, _icon.Sprite) = (level, perk, perk.Icon);
        perk.GetTextSetter().SetupText(_description);
        // Cards are used again for other perks. The old tween and bounce must stop before the
        // scales are reset below, or they would go on changing them.
        _setModeSeq.Kill();
        _proposeBounce.Stop();
        _chooseFX.Stop(clear: true);
        Transform.LocalScale = _content.LocalScale = Vector3.One;
    }

    public bool IsEqual(Perk perk) => perk == _perk;

    public void SelectableMode() => SetMode(CardMode.Selectable, shade: 0);

    public void SelectedMode() => SetMode(CardMode.Selected, shade: 0);

    public void ClosedMode() => SetMode(CardMode.Closed, _closedFadeValue);

    public void BlockedMode() => SetMode(CardMode.Blocked, _rejectFadeValue);

    /// <summary>
    /// SetMode undoes neither the smaller content nor the bounce. Only Initialize restores the
    /// size, so call it before the card goes to another mode.
    /// </summary>
    public void ResetedMode()
    {
        SetMode(CardMode.Reseted, shade: 0);
        _content.LocalScale = new Vector3(_resetedContentSize);
        _proposeBounce.PlayLoop();
    }

    /// <summary>
    /// By default the card grows to 1.1 of its size in 0.25 s; the effect and the sound come with
    /// the start of the sequence.
    /// </summary>
    public void SetApplyMode() => Conclude(_applyScaleFactor).OnStart(PlayChooseVFX);

    /// <summary>
    /// The joined tweens run beside the scaling. A selectable card shrinks to 0.88 by default,
    /// while its edges fade from 1 to 0 and its shade goes from 0 to 0.5.
    /// </summary>
    public void SetRejectMode() => Conclude(_rejectScaleFactor)
        .Join(_selectedEdges.TweenAlpha(0, _duration))
        .Join(_blackFade.TweenAlpha(_rejectFadeValue, _duration));

    public void PlayChooseVFX()
    {
        _chooseFX.Play();
        _selectAudio.Play();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        OnPressOut += OnReleased;
        OnPress += OnClicked;
    }

    /// <summary>
    /// The loop of a reseted card has no end of its own, so it is stopped when the card is
    /// disabled.
    /// </summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        _proposeBounce.Stop();
    }

    private void SetMode(CardMode mode, float shade)
    {
        Mode = mode;
        // Blocked and reseted cards stay pressable, since OnClicked handles both.
        IsPressable = mode is not (CardMode.Selected or CardMode.Closed);
        _resetedEdges.Alpha = mode is CardMode.Reseted ? 1 : 0;
        _selectedEdges.Alpha = mode is CardMode.Selectable or CardMode.Selected ? 1 : 0;
        _blackFade.Alpha = shade;
        _glow.Object.SetActive(mode is CardMode.Selected);
        _lock.Object.SetActive(mode is CardMode.Closed);
    }

    /// <summary>
    /// Shared end of a chosen and a passed-over card. Presses go off before the tween starts, and
    /// the sequence is returned so that the caller can add to it; _setModeSeq keeps it for a later
    /// Kill.
    /// </summary>
    private Sequence Conclude(float scale)
    {
        IsPressable = false;
        _setModeSeq.Kill();
        var sequence = World.Tweens.Sequence().Append(Transform.TweenScale(scale, _duration)).Ease(_curve).Real().On(this);
        _setModeSeq = sequence;
        return sequence;
    }

    /// <summary>
    /// Mode is still Selectable after the choice, so it is IsPressable that stops a second one
    /// while the cards remain on the screen.
    /// </summary>
    private void OnReleased()
    {
        if (IsPressable && Mode is CardMode.Selectable)
            _characterLevelSystem.ChoosePerk(_perk);
    }

    // On the roadmap it takes a click, since a finger that begins to scroll the list releases the card under it, too.
    private void OnClicked()
    {
        if (Mode is CardMode.Blocked)
        {
            // Changes nothing yet: it only passes the request to the roadmap, which asks the
            // player.
            _levelsRoadmap.SwitchPerk(_level, _perk);
        }
        else if (Mode is CardMode.Reseted)
        {
            // Keep this order. The switch comes first, so that ReInitialize shows the new choice.
            // ReInitialize also calls Initialize on the cards, which clears the choose effect, so
            // the effect has to be played last.
            _characterLevelSystem.SwitchSkills(_level, _perk);
            _levelsRoadmap.ReInitialize();
            _levelsRoadmap.SwitchedPerkEffect(_level, _perk);
        }
    }
}
