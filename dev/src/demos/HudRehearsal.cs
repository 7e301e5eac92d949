/*
 * A single routine raises the game's own events in a fixed order, with waits between them that
 * leave each display time to be seen. It first runs the gathering of resources to its end, then
 * goes through start button, power, wave, turret, tutorial and defeat messages. During the wave a
 * second routine runs beside it and reports moving enemy groups until it is stopped. Most displays
 * are opened by one event and closed by a later one, so the pairs must stay in order.
 */
using Game.Events;

namespace Dev;

/// <summary>Lets the HUD show what it can do, one thing after the other.</summary>
public sealed class HudRehearsal : Component
{
    [Authored] private readonly List<ResourceData> _resources = [];
    [Authored] private readonly WaveSequenceData _wave = null!;
    [Authored] private readonly Transform _startPoint = null!;

    [Inject] private readonly CharacterController _character = null!;

    protected override void OnStart() => Run(Play());

    private IEnumerator<Wait> Play()
    {
        var gathering = Run(Gather());
        // The start button comes only after all resources have been shown, since this waits for
        // the other routine to end.
        yield return Wait.For(gathering);

        EventHolder<UIEvents.OnStartButtonActivate>.CallEvent(new(_startPoint));
        yield return Wait.Seconds(3);
        EventHolder<UIEvents.OnStartButtonDeactivate>.CallEvent(new());
        CharacterSaveHandler.AddCharacterPower(30, panelShowDelay: 0);
        yield return Wait.Seconds(3.5f);
        EventHolder<UIEvents.OnStartButtonActivate>.CallEvent(new(_startPoint));
        EventHolder<TutorialEvents.OnStartWaveTutorial>.CallEvent(new());
        yield return Wait.Seconds(3);
        EventHolder<TutorialEvents.OnStartWaveTutorialCompleted>.CallEvent(new());
        EventHolder<UIEvents.OnStartButtonDeactivate>.CallEvent(new());

        // This one is not waited for, because it has no end of its own. The handle is kept to stop
        // it when the defence is over.
        var warnings = Run(Circle());
        EventHolder<UIEvents.OnProtectMessageShow>.CallEvent(new(_wave.GetEnemiesWaveInf()));
        yield return Wait.Seconds(2);
        EventHolder<CharacterEvents.OnDamaged>.CallEvent(new());
        yield return Wait.Seconds(2);
        Stop(warnings);
        EventHolder<WaveEvents.OnLevelDefenceExit>.CallEvent(new());
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.CallEvent(new(52));
        yield return Wait.Seconds(4);
        EventHolder<UIEvents.OnTurretUpgradeMessageShow>.CallEvent(new(3, 24, 30));
        yield return Wait.Seconds(4);

        var lesson = new EmptyLocalizationTextSetter("This card shows what to do next. Press it, and you will see where.");
        EventHolder<TutorialEvents.OnTaskTutorialStart>.CallEvent(new(IsMessage: true, lesson));
        yield return Wait.Seconds(4);
        EventHolder<TutorialEvents.OnTaskTutorialComplete>.CallEvent(new(IsMessage: true));
        EventHolder<TutorialEvents.OnMotionTutorialStart>.CallEvent(new());
        yield return Wait.Seconds(3);
        EventHolder<TutorialEvents.OnMotionTutorialComplete>.CallEvent(new());
        EventHolder<TutorialEvents.OnToolUpgradeComplete>.CallEvent(new());

        EventHolder<LevelEvents.OnLoseEnter>.CallEvent(new());
        EventHolder<UIEvents.OnNoAds>.CallEvent(new());
        yield return Wait.Seconds(4);
        EventHolder<LevelEvents.OnRestart>.CallEvent(new(IsReviev: false));
    }

    private IEnumerator<Wait> Gather()
    {
        foreach (var resource in _resources)
        {
            for (var i = 0; i < 3; i++)
            {
                // The zero in the factor removes the random height, so the icons start around the
                // character at his own level.
                var place = _character.GetPosition() + (World.Random.InSphere() * new Vector3(2, 0, 2));
                EventHolder<ResourceEvents.OnResourceUIVisualize>.CallEvent(new(resource, place));
                yield return Wait.Seconds(0.12f);
            }

            EventHolder<ResourceEvents.OnResourceRoundGet>.CallEvent(new(resource, _character.GetPosition(), 20));
            yield return Wait.Seconds(1.2f);
        }

        // The payment uses the first resource, so the authored list must not be empty.
        EventHolder<ResourceEvents.OnResourceGroupPay>.CallEvent(new(_resources[0], _startPoint, 12));
        yield return Wait.Seconds(1);
    }

    /// <summary>Three groups of enemies walk round the character, far out of sight.</summary>
    private IEnumerator<Wait> Circle()
    {
        // The array and its report are made once, and each frame overwrites the three positions
        // before the report is sent again.
        var groups = new Vector3[3];
        var report = new WaveEvents.OnEnemyGroupDeterminated(groups);

        while (true)
        {
            for (var i = 0; i < groups.Length; i++)
            {
                // A third of a full turn lies between neighbours, so the groups stay 120 degrees
                // apart. At time 0 the first stands at (0, 0, 20) from the character, and a round
                // takes about 6.3 seconds.
                var (sin, cos) = MathF.SinCos((float)World.Time.Now + (i * MathF.Tau / groups.Length));
                groups[i] = _character.GetPosition() + (new Vector3(sin, 0, cos) * 20);
            }

            EventHolder<WaveEvents.OnEnemyGroupDeterminated>.CallEvent(report);
            yield return Wait.EndOfFrame;
        }
    }
}
