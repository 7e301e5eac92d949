namespace Game;

internal static class Latency
{
    /// <summary>Answers as a real service would: after so many real seconds, and never within the call.</summary>
    public static void Later(this Component standIn, float seconds, Action answer)
    {
        standIn.Run(WaitAndAnswer());

        IEnumerator<Wait> WaitAndAnswer()
        {
            yield return Wait.RealSeconds(seconds);
            answer();
        }
    }
}
