/*
 * Measures a HUD frame without a window: the events that move its marks and joystick, the
 * rebuilding of the interface and its drawing to a device that does nothing. PlayFrame never steps
 * the world, so the rest of the game adds nothing to the figures.
 */
using Game.Events;
using Game.UI;

namespace Dev.Benches;

/// <summary>The HUD of the first level in a fight: a finger steers, and marks point to three groups of enemies.</summary>
public static class HudFigures
{
    /// <summary>
    /// Built at first use and shared by both figures, so the level starts only once in a process.
    /// </summary>
    private static readonly Lazy<Fight> Hud = new(() => new Fight());

    [Figure("hud-frame", "ms")]
    public static double Time() => Measure.Milliseconds(Hud.Value.PlayFrame);

    [Figure("hud-garbage", "bytes/frame")]
    public static double Garbage() => Measure.Garbage(Hud.Value.PlayFrame);

    private sealed class Fight
    {
        private readonly World _world = GameSetup.Start("FirstLevel", static world => world.Objects.Find<InGameUIController>() is not null);
        private readonly Vector3[] _groups = new Vector3[3];
        /// <summary>
        /// This report, the drag event and the array are reused in each frame, so PlayFrame adds no
        /// garbage of its own for them.
        /// </summary>
        private readonly WaveEvents.OnEnemyGroupDeterminated _report;
        private readonly InputEvents.OnDrag _dragged = new();
        private readonly NoUiDevice _device = new();
        private int _frame;

        public Fight()
        {
            _report = new WaveEvents.OnEnemyGroupDeterminated(_groups);
            CharacterSaveHandler.SetCharacterPower(30);
            // The finger goes down once here, before the drags that PlayFrame raises.
            EventHolder<InputEvents.OnPress>.CallEvent(new());
        }

        public void PlayFrame()
        {
            _frame++;

            for (var i = 0; i < _groups.Length; i++)
            {
                // The groups stand a third of a circle apart at a distance of 60, and go round
                // once in about 314 frames (τ / 0.02).
                var (sin, cos) = MathF.SinCos((_frame * 0.02f) + (i * MathF.Tau / _groups.Length));
                _groups[i] = new Vector3(sin, 0, cos) * 60;
            }

            EventHolder<WaveEvents.OnEnemyGroupDeterminated>.CallEvent(_report);
            EventHolder<InputEvents.OnDrag>.CallEvent(_dragged);
            _world.Ui.Rebuild();
            _world.Ui.Draw(_device, 1920, 1080);
        }
    }
}
