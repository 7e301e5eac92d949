/*
 * Measures the time and the garbage of a frame in which 500 figures are animated by one
 * controller. Both figure methods build a Crowd of their own, whose constructor fills a world
 * before the measuring starts, so that only PlayFrame counts. PlayFrame deals out the hits first
 * and then steps the world, which makes them part of the same frame.
 */
namespace Dev.Benches;

/// <summary>500 zombies and people who walk, strike and are hit.</summary>
public static class AnimationFigures
{
    private const int Figures = 500;

    [Figure("animators-500-frame", "ms")]
    public static double Frame() => Measure.Milliseconds(new Crowd().PlayFrame);

    [Figure("animators-500-garbage", "bytes/frame")]
    public static double FrameGarbage() => Measure.Garbage(new Crowd().PlayFrame);

    private sealed class Crowd
    {
        private readonly World _world = new();
        private readonly List<Animator> _animators = [];
        private int _frame;

        public Crowd()
        {
            for (var i = 0; i < Figures; i++)
            {
                var figure = new SceneObject(_world, $"Zombie {i}");
                figure.Add(new ModelRenderer { Model = _world.Assets.Get<Model>($"zombie{(i % 3) switch { 0 => "", 1 => "_2", _ => "_3" }}") });
                figure.Add<Listener>();
                var animator = figure.Add(new Animator { Controller = _world.Assets.Get<AnimatorController>("zombie") });
                _world.Objects.Place(figure);
                // Every tenth figure gets no motion. WalkingType runs from 0 to 1.9 in tenths:
                // figure 25 gets 5 / 10 = 0.5.
                animator.Set("Motion", i % 10 != 0);
                animator.Set("IsRunning", i % 4 == 0);
                animator.Set("WalkingType", i % 20 / 10f);
                _animators.Add(animator);
            }
        }

        public void PlayFrame()
        {
            _frame++;

            // Every zombie is hit twice a second.
            for (var i = _frame % 30; i < Figures; i += 30)
            {
                // The stride of 30 is even, so all figures hit in one frame get the same weight: 0
                // in frame 30, 1 in frame 31.
                _animators[i].SetWeight(1, i % 2);
                _animators[i].Trigger("DamageLayer");
                _animators[i].Trigger("Damage");
            }

            _world.Step(1f / 60);
        }
    }

    private sealed class Listener : Component
    {
        public void CallAppearedEvent() { }

        public void CallAttackedEvent() { }

        public void CallAttackCompleteEvent() { }
    }
}
