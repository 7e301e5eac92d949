/*
 * Shows two figures on one button, power and level, each fed by its own events. A power change
 * arrives over the event bus and is counted up by a tween, while the level is read from the level
 * system on every enable and level event. ActivateLevelUp and DeactivateLevelUp set one flag that
 * decides whether a press leads to the roadmap and whether the inviting bounce starts. Everything
 * subscribed in OnEnable is taken off again in OnDisable, because the button is switched off and
 * on while the roadmap replaces it.
 */
using Game.Components;
using Game.Events;

namespace Game.UI;

/// <summary>Shows the character's power and level, and opens the roadmap.</summary>
public sealed class LevelUpButton : BaseButton
{
    /// <summary>Seconds by which a figure bounces later than the button.</summary>
    private const float CounterBounceDelay = 0.1f;

    [Authored] private readonly Label _powerCounter = null!;
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly UiRect _levelCounterParent = null!;
    [Authored] private readonly LocalizationTextSetter _localizationMaxLevelText = null!;
    [Authored, FillsItself] private readonly CanvasGroup _fadeGroup = null!;
    [Authored, FillsItself] private readonly ProposeBounceAnimator _proposeBounceAnimator = null!;

    /// <summary>Shown from a new level until the next press.</summary>
    [Authored] private readonly SceneObject _flowingUpArrow = null!;

    /// <summary>Plays, like the sound, while a perk waits to be chosen again.</summary>
    [Authored] private readonly ParticleSystem _notificationVFX = null!;
    [Authored, FillsItself] private readonly AudioSource _notificationAudio = null!;
    [Authored] private readonly float _notificationAudioDelay = 0.4f;

    [Authored] private readonly float _bounceScalingFactor = 1.15f;
    [Authored] private readonly float _bounceDuration = 0.18f;
    [Authored] private readonly Ease _bounceCurve = Ease.OutQuad;
    [Authored] private readonly float _counterUpdateDuration = 0.5f;
    [Authored] private readonly Ease _counterUpdateCurve = Ease.OutQuad;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    private Tween _appear;
    private Tween _counterChange;
    /// <summary>
    /// Read by Invite one frame after enabling, so an ActivateLevelUp in the same frame as the
    /// enabling still starts the loop.
    /// </summary>
    private bool _isLevelUpActive;

    public void Initialize()
    {
        WritePower(CharacterSaveHandler.GetPower);
        // An appearance still running is brought to its end first, so two sequences never drive
        // the same alpha and scale.
        _appear.Complete();
        _appear = World.Tweens.Sequence().Append(_fadeGroup.TweenAlpha(1, _bounceDuration, from: 0)).Join(Bounce(Transform)).On(this);
        BounceCounter(_powerCounter);
    }

    public void ActivateLevelUp()
    {
        _isLevelUpActive = _isPressAnimated = true;
        _levelCounterParent.Object.SetActive(true);
        AnnounceLevel();
    }

    /// <summary>Leaves only the power, and ignores presses.</summary>
    public void DeactivateLevelUp()
    {
        _isLevelUpActive = _isPressAnimated = false;
        _levelCounterParent.Object.SetActive(false);
        _proposeBounceAnimator.Stop();
    }

    protected override void OnEnable()
    {
        EventHolder<CharacterEvents.OnPowerChanged>.AddListener(OnPowerChanged);
        _characterLevelSystem.OnNextLevel += OnNextLevel;
        // Reaching the maximum refreshes and bounces the level figure but, unlike OnNextLevel,
        // does not bring up the arrow.
        _characterLevelSystem.OnMaxLevel += AnnounceLevel;
        OnPress += OpenRoadmap;

        // The level may have risen while the roadmap stood in the button's place.
        WriteLevel();
        Run(Invite());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventHolder<CharacterEvents.OnPowerChanged>.RemoveListener(OnPowerChanged);
        _characterLevelSystem.OnNextLevel -= OnNextLevel;
        _characterLevelSystem.OnMaxLevel -= AnnounceLevel;
        OnPress -= OpenRoadmap;
        _proposeBounceAnimator.Stop();
        _notificationVFX.Stop(clear: true);
    }

    private IEnumerator<Wait> Invite()
    {
        // The animator and the effect lie on children, which are enabled after the button.
        yield return Wait.NextFrame;

        if (_isLevelUpActive)
            _proposeBounceAnimator.PlayLoop();

        // The invitation to spend a level and the notice about a perk are independent: the loop
        // above may play without the effect, and the effect without the loop.
        if (!_characterLevelSystem.IsAnyPerkReseted)
            yield break;

        _notificationVFX.Play();
        yield return Wait.Seconds(_notificationAudioDelay);
        _notificationAudio.Play();
    }

    private void OpenRoadmap()
    {
        if (!_isLevelUpActive)
            return;

        _flowingUpArrow.SetActive(false);
        EventHolder<UIEvents.LevelsRoadmap.OnEnterPress>.CallEvent(new());
    }

    private void OnPowerChanged(CharacterEvents.OnPowerChanged power)
    {
        // Completing the old count puts its final figure on the label before the new one begins.
        // If 100 to 150 is still running when 150 to 180 arrives, the label jumps to 150 and
        // counts on from there. Writing the previous value also covers the time until the tween's
        // first step.
        _counterChange.Complete();
        WritePower(power.Previous);
        _counterChange = World.Tweens.Int(power.Previous, power.Current, _counterUpdateDuration, WritePower).Ease(_counterUpdateCurve).On(this);
        BounceCounter(_powerCounter);
    }

    private void OnNextLevel()
    {
        AnnounceLevel();
        _flowingUpArrow.SetActive(true);
    }

    private void AnnounceLevel()
    {
        WriteLevel();
        BounceCounter(_levelCounter);
    }

    private void WritePower(int power) => _powerCounter.Text = power.ToText();

    private void WriteLevel()
    {
        if (_characterLevelSystem.IsMaxLevel)
            _localizationMaxLevelText.SetupText(_levelCounter);
        else
            _levelCounter.Text = _characterLevelSystem.CurrentLevel.ToText();
    }

    private void BounceCounter(Label counter)
    {
        // Ends whatever bounce this figure is in, so the scale is back at 1 before the next begins
        // and quick changes do not pile up.
        World.Tweens.Complete(counter.Transform);
        Bounce(counter.Transform).After(CounterBounceDelay);
    }

    /// <summary>
    /// Two yoyo loops make one swell and return. With the default values the scale goes from 1 to
    /// 1.15 in 0.18 seconds and back to 1 in another 0.18, so a completed bounce leaves the normal
    /// size.
    /// </summary>
    private Tween Bounce(Transform bouncer) =>
        bouncer.TweenScale(_bounceScalingFactor, _bounceDuration, from: 1).Ease(_bounceCurve).Loops(2, LoopKind.Yoyo);
}
