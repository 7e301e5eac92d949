namespace Game.Entity;

/// <summary>Plays a chime when the player steps into the zone.</summary>
public sealed class AudioBoostView : BaseAudioTurretView
{
    [Authored] private readonly SoundPackData _enterSound = null!;

    public override void OnSubscribeEvents() => ((BoostTurretModel)Model).OnCharacterEnter += _ => PlayOnce(_enterSound);
}
