using System.Numerics;
using Engine;
using Game.Core;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Core;

namespace Tests.Raids;

/// <summary>The steps of a raid. The survivor is put at a place, and its buttons are pressed by the finger.</summary>
internal static class RaidTrip
{
    public const string Home = "FirstLevel", Depot = "Depot";
    public const int FirstRaidTask = 22;

    /// <summary>At the task of the first raid, in a game that is saved at home.</summary>
    public static GameRun AtHome(DataFolder? files = null)
    {
        var run = GameRun.InFirstLevel(files, task: FirstRaidTask);
        run.Get<GameProgressController>().SetCurrentScene(run.Get<SceneLoader>().GetSceneByName(Home));
        return run;
    }

    /// <summary>Goes on with a saved game, in whatever scene it names.</summary>
    public static GameRun Restart(DataFolder files)
    {
        var run = new GameRun(files);
        run.Until(() => run.Scene is Home or Depot);
        run.Step();
        return run;
    }

    extension(GameRun run)
    {
        public bool IsInputOn
        {
            get
            {
                var isOn = false;
                GameRun.Raise(new InputEvents.OnInputCheck(answer => isOn = answer));
                return isOn && run.Get<UISMController>().IsInGame && !run.Find<TweenFadeView>().IsRunning;
            }
        }

        public void SkipAccident() => run.World.Preferences.SetInt("ADAM_CUT", 1);

        public void StandAt<T>(Vector3 offset = default) where T : Component
        {
            run.Find<StateSwitcherCharacterView>().Model.CallSetToEvent(run.Find<T>().Transform.Position + offset);
            run.Run(seconds: 1);
        }

        public void Press<T>(string button = "Button") where T : Component
        {
            var buttons = new List<Button>();
            run.Find<T>().Object.GetAllInChildren(buttons);
            run.Click(buttons.Single(candidate => candidate.Object.Name == button));
        }

        public void Arrive(string scene)
        {
            run.Until(() => run.Scene == scene);
            run.Run(seconds: 1.5f);
        }

        public void PressFlyOut()
        {
            run.StandAt<RaidLoaderController>();
            run.Press<RaidLoadingCanvas>();
        }

        /// <summary>Without the film of the departure, and without that of the accident.</summary>
        public void JumpIntoRaid()
        {
            run.SkipAccident();
            run.Get<RaidProgressHandler>().LoadNextRaid();
            run.Arrive(Depot);
        }

        public void OpenRescue()
        {
            run.StandAt<ResqueController>();
            run.Press<RaidResqueCanvas>();
            run.Step();
        }

        public void TakeExit()
        {
            run.StandAt<RaidUnloaderController>();
            run.Press<RaidUnloadingCanvas>();
            run.Arrive(Home);
        }

        public Cutscene? Film => run.World.Objects.Find<Cutscene>();
    }
}
