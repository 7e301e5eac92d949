/*
 * Plays a burst of pooled coins. Animate starts Burst, which runs one Fly for each coin and waits
 * for all of them before it calls back. Each Fly pops its coin out, sends it to the target and
 * returns it to the pool.
 */
namespace Game.UI;

/// <summary>A handful of coins that burst out of a point of the screen and fly to their counter.</summary>
public sealed class CoinsAnimator : Component
{
    private const int _coinsCount = 10;

    /// <summary>Lengths are written for a screen of this width.</summary>
    private const float _referenceWidth = 1080;

    [Authored] private readonly Transform target = null!;
    [Authored] private readonly Image coinPrefab = null!;
    [Authored] private readonly float delayBeforeAnimate;
    [Authored] private readonly float popUpRadius = 120;
    [Authored] private readonly float popUpTime = 0.25f;
    [Authored] private readonly Ease popUpEase = Ease.OutQuad;
    [Authored] private readonly float moveSpeed = 1400;
    [Authored] private readonly float moveDelay = 0.1f;
    [Authored] private readonly Ease moveEase = Ease.InQuad;
    [Authored] private readonly Vector2 pupUpScaleFromTo = new(1.2f, 0.7f);
    [Authored] private readonly Ease popIpScaleEase = Ease.OutQuad;

    /// <summary>
    /// On a screen 2160 wide this is 2, so a radius of 120 becomes 240 and the burst looks the
    /// same.
    /// </summary>
    private float Scale => World.Screen.Width / _referenceWidth;

    /// <param name="onComplete">Runs when the last coin has arrived.</param>
    public void Animate(Vector3 spawnPosition, Action? onComplete = null) => Run(Burst(spawnPosition, onComplete));

    private IEnumerator<Wait> Burst(Vector3 spawnPosition, Action? onComplete)
    {
        yield return Wait.RealSeconds(delayBeforeAnimate);

        var coins = new IOperation[_coinsCount];

        // The coins start one frame apart: the first waits 1 frame, the tenth waits 10.
        for (var i = 0; i < coins.Length; i++)
            coins[i] = Run(Fly(World.Pools.Take(coinPrefab, spawnPosition, Quaternion.Identity, target), framesToWait: i + 1));

        yield return Wait.For(coins);
        onComplete?.Invoke();
    }

    private IEnumerator<Wait> Fly(Image coin, int framesToWait)
    {
        for (; framesToWait > 0; framesToWait--)
            yield return Wait.NextFrame;

        var place = new Vector3(World.Random.InCircle() * popUpRadius * Scale, 0);
        coin.Transform.TweenPosition(coin.Transform.Position + place, popUpTime).Ease(popUpEase);
        yield return Wait.Seconds(popUpTime);

        // Runs for twice the pop-up time, 0.5 seconds by default, and isn't awaited, so the coin
        // still shrinks from 1.2 to 0.7 while it flies.
        coin.Transform.TweenScale(pupUpScaleFromTo.Y, 2 * popUpTime, pupUpScaleFromTo.X).Ease(popIpScaleEase);
        // Speed is scaled like the radius, so a wider screen doesn't lengthen the flight: 2800 at
        // scale 2 takes 1 second, as does 1400 at scale 1.
        var seconds = Vector3.Distance(coin.Transform.Position, target.Position) / (moveSpeed * Scale);
        coin.Transform.TweenPosition(target.Position, seconds).Ease(moveEase).After(moveDelay);
        // Must include the delay, or the coin would go back to the pool before it arrives.
        yield return Wait.Seconds(seconds + moveDelay);

        World.Pools.GiveBack(coin);
    }
}
