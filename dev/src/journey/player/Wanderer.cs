namespace Dev.Journeys;

/// <summary>Now and then, for a while, does what no task asks for: walks off, presses whatever there is, or just stands and looks.</summary>
public sealed class Wanderer(Session session, Hand hand, Walker walker, RandomSource whims)
{
    private enum Whim { Stroll, Press, Dawdle }

    private Whim _whim;
    private Vector3 _goal;
    private double _begins = whims.Range(5f, 60);
    private double _ends;

    /// <summary>One move of a whim, if he has one.</summary>
    public bool Stray()
    {
        if (session.Seconds >= _begins)
            TakeUpWhim();

        if (session.Seconds >= _ends)
            return false;

        if (_whim == Whim.Stroll)
            walker.Approach(_goal);
        else if (_whim == Whim.Press && hand.Reachable.ToList() is [_, ..] controls)
            hand.Tap(whims.Pick(controls), across: whims.Range(0.3f, 0.7f));
        else
            walker.Stand();

        return true;
    }

    private void TakeUpWhim()
    {
        _whim = whims.Pick(Enum.GetValues<Whim>());

        // Now and then the ad network is made to fail.
        LocalAdNetwork.Answer = whims.Whole(0, 1) == 0 ? AdvertAnswer.Granted : whims.Pick(Enum.GetValues<AdvertAnswer>());

        var way = whims.InCircle() * 25;
        _goal = walker.Position + new Vector3(way.X, 0, way.Y);

        // Dawdling in a wave can lose it.
        _ends = session.Seconds + whims.Range(1f, _whim == Whim.Dawdle ? 45 : 8);
        _begins = _ends + whims.Range(5f, 70);
    }
}
