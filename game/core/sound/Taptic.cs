namespace Game.Core;

/// <summary>
/// Short pulses in the player's hand. The desktop has nothing that could give them, so they are only counted, but the
/// player's switch and the rules about them hold.
/// </summary>
public static class Taptic
{
    public static bool TapticOn { get; set; } = true;

    /// <summary>Set while a rewarded advert is shown.</summary>
    public static bool IsPaused { get; set; }

    /// <summary>Pulses that a device would have given so far.</summary>
    public static int Pulses { get; private set; }

    public static void Selection() => Pulse();

    public static void Success() => Pulse();

    public static void Warning() => Pulse();

    public static void Failure() => Pulse();

    public static void Light() => Pulse();

    public static void Medium() => Pulse();

    public static void Heavy() => Pulse();

    public static void RigidImpact() => Pulse();

    public static void SoftImpact() => Pulse();

    public static void Default() => Pulse();

    internal static void Reset() => (TapticOn, IsPaused, Pulses) = (true, false, 0);

    private static void Pulse()
    {
        if (TapticOn && !IsPaused)
            Pulses++;
    }
}
