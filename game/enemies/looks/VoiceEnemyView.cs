/*
 * Plays all sounds through one audio source, driven by model events. A routine started with each
 * life adds moans at random pauses, and death ends it before the last sound.
 */
namespace Game.Entity;

/// <summary>Plays the enemy's voice: moans now and then, and a sound when it notices a character, strikes and dies.</summary>
public sealed class VoiceEnemyView : GeneralEnemyView
{
    [Authored] private readonly AudioSource _mouth = null!;
    [Authored] private readonly SoundPackData _moans = null!;
    [Authored] private readonly SoundPackData _calls = null!;
    [Authored] private readonly SoundPackData _growls = null!;
    [Authored] private readonly SoundPackData _sighs = null!;

    /// <summary>Seconds from moan to moan.</summary>
    [Authored] private readonly FloatRange _pause = new(5, 15);

    private Routine? _moaning;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnCharacterCatched += _ => _calls.PlayAny(_mouth);
        Model.OnTargetAttack += () => _growls.PlayAny(_mouth);
        Model.OnDead += OnDead;
    }

    private void OnInit()
    {
        // A life can also end by removal, without the death event, so an old routine may still
        // run; two would double the moans.
        Stop(_moaning);
        _moaning = Run(Moan());
    }

    private void OnDead()
    {
        Stop(_moaning);
        _sighs.PlayAny(_mouth);
    }

    private IEnumerator<Wait> Moan()
    {
        while (true)
        {
            // The wait comes first and is drawn anew each round, so enemies that spawn together
            // don't moan in chorus.
            yield return Wait.Seconds(_pause.Pick(World.Random));

            // A moan never cuts off another sound; it is skipped until the next pause has passed.
            if (!_mouth.IsPlaying)
                _moans.PlayAny(_mouth);
        }
    }
}
