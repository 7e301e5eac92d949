using Game.Events;

namespace Game.UI;

/// <summary>
/// Shows the player's gems from the task with which they enter the game, or from his first gem. It also listens while it is
/// hidden, since a change may bring it up, and it counts in real time, because the shop pauses the game.
/// </summary>
public sealed class GemsCounter : Switchable
{
    [Authored, FillsItself] private readonly Label _counter = null!;

    /// <summary>Seconds of counting.</summary>
    [Authored] private readonly float _updateDuration = 0.6f;
    [Authored] private readonly Ease _updateCurve = Ease.OutQuad;

    private Tween _counterChange;
    private Tween _bounce;
    private bool _hasChanged;

    protected override void OnCreate()
    {
        EventHolder<CharacterEvents.OnGemsChanged>.AddListener(OnGemsChanged);
        TaskSaveHandler.OnInitialized += Refresh;
        TaskSaveHandler.OnTaskIndexUpdate += Refresh;
    }

    protected override void OnStart() => CharacterSaveHandler.CallOnInitialize(Refresh);

    protected override void OnDestroy()
    {
        EventHolder<CharacterEvents.OnGemsChanged>.RemoveListener(OnGemsChanged);
        TaskSaveHandler.OnInitialized -= Refresh;
        TaskSaveHandler.OnTaskIndexUpdate -= Refresh;
        CharacterSaveHandler.OnInitialized -= Refresh;
    }

    private void Refresh()
    {
        // A counter that a change has brought up stays, even if the gems are spent.
        if (_hasChanged)
            return;

        Object.SetActive(CharacterSaveHandler.GemsCount > 0 || (TaskSaveHandler.IsInitialized && GeneralSaveHandler.IsGemsAvailable));
        Write(CharacterSaveHandler.GemsCount);
    }

    private void OnGemsChanged(CharacterEvents.OnGemsChanged e)
    {
        var settings = GameConfig.Instance.UI.InGame;
        _hasChanged = true;
        Activate();

        _counterChange.Complete();
        Write(e.Previous);
        _counterChange = World.Tweens.Int(e.Previous, e.Current, _updateDuration, Write).Ease(_updateCurve).After(e.UpdateDelay).On(this).Real();

        _bounce.Complete();
        Transform.LocalScale = Vector3.One;
        _bounce = Transform.TweenScale(1 + settings.CounterScalingCoef, settings.CounterScalingDuration)
            .Ease(settings.CounterScalingCurve)
            .Loops(2, LoopKind.Yoyo)
            .After(e.UpdateDelay)
            .Real();
    }

    private void Write(int gems) => _counter.Text = gems.ToText();
}
