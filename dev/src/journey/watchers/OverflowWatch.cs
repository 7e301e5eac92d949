using Dev.Texts;

namespace Dev.Journeys;

/// <summary>Prints each label that overflows in the journey's language, once, with the values that the game has put into it.</summary>
public sealed class OverflowWatch(TextWriter output)
{
    private const float SecondsBetweenLooks = 1;

    private readonly HashSet<string> _printed = [];
    private double _lastLook;

    /// <summary>Call it after every move.</summary>
    public void Look(Session session)
    {
        if (session.Seconds < _lastLook + SecondsBetweenLooks)
            return;

        _lastLook = session.Seconds;

        foreach (var finding in TextAudit.OverflowsNow(session.World).Where(_printed.Add))
            output.WriteLine(finding);
    }
}
