/*
 * Measures the time and garbage of frames in which a steady stream of bullets flies. Both figures
 * drive a Range, whose PlayFrame fires the bullets that are due and then steps the world. Flight
 * subtracts the frame of a range that fires nothing, while Garbage counts the whole frame.
 */
using Game.Entity.Guns;

namespace Dev.Benches;

/// <summary>200 bullets in flight above the ground of the first level, each replaced as soon as its life is over.</summary>
public static class ShotFigures
{
    private const int Bullets = 200;
    private const float Frame = 1f / 60;

    [Figure("bullets-200-in-flight-frame", "ms")]
    public static double Flight()
    {
        var range = new Range();
        // The left side is measured in full before the second range starts its own world in
        // GameStatics.
        return Measure.Milliseconds(range.PlayFrame) - Measure.Milliseconds(new Range(0).PlayFrame);
    }

    [Figure("bullets-200-in-flight-garbage", "bytes/frame")]
    public static double Garbage() => Measure.Garbage(new Range().PlayFrame);

    private sealed class Range
    {
        private readonly World _world;
        private readonly SimpleBulletController _template;
        private readonly float _firedPerFrame;
        /// <summary>
        /// The fraction of a bullet carried over to the next frame. 200 bullets need about 6.17 per
        /// frame, so most frames fire six and roughly each sixth fires seven.
        /// </summary>
        private float _owed;

        public Range(int bullets = Bullets)
        {
            _world = new World(DevWorld.Options);
            GameStatics.Start(_world);
            _template = _world.Templates.Get<SimpleBulletController>("projectiles/gun_bullet");

            // One flight lasts 0.54 seconds.
            _firedPerFrame = bullets * Frame / 0.54f;
        }

        public void PlayFrame()
        {
            for (_owed += _firedPerFrame; _owed >= 1; _owed--)
            {
                var place = new Vector3(_world.Random.Range(-20, 20), 1, _world.Random.Range(-20, 20));
                _world.Pools.Take(_template, place, Quaternion.Identity).Fire(new Vector3(_world.Random.Range(-1, 1), 0, 0));
            }

            _world.Step(Frame);
        }
    }
}
