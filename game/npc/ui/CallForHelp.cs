namespace Game.UI;

/// <summary>Repeats a call or a knock, with a jump of the help bubble, while the player is within earshot.</summary>
public sealed class CallForHelp : Component
{
    [Authored, FillsItself] private readonly AudioSource _voice = null!;
    [Authored] private readonly SoundPackData _calls = null!;

    /// <summary>Metres.</summary>
    [Authored] private readonly float _earshot;

    /// <summary>Seconds between two calls.</summary>
    [Authored] private readonly FloatRange _pause;

    [Inject] private readonly CharacterController _character = null!;

    protected override void OnEnable() => Run(Call());

    private IEnumerator<Wait> Call()
    {
        while (true)
        {
            yield return Wait.Seconds(_pause.Pick(World.Random));

            if (Vector3.Distance(Transform.Position.Flat(), _character.GetPosition()) > _earshot)
                continue;

            _calls.PlayAny(_voice);
            Transform.PunchScale(new Vector3(0.2f), 0.4f, vibrato: 5);
        }
    }
}
