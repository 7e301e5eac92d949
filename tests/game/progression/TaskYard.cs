using Engine;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Progression;

/// <summary>The real list of tasks and the real card in a yard without any places, so that a test can answer for them.</summary>
public sealed class TaskYard : IDisposable
{
    /// <summary>A completion and the replacement after it are over.</summary>
    public const float ChangeSeconds = 1.5f;

    /// <summary>The pieces of wood that the first task asks for here, whatever it does in the game.</summary>
    private const int FirstTarget = 12;

    /// <param name="prepare">Runs before the level starts.</param>
    public TaskYard(int task, DataFolder? files = null, Action<TaskYard>? prepare = null)
    {
        Run = new GameRun(files, firstStop: "bare_yard");
        Run.Until(() => Run.World.Objects.Find<BootSceneLoader>() is not null);
        Run.Saved.Task.TaskIndex = task;
        Run.Until(() => Run.Scene == "bare_yard");
        Tasks = Run.Get<TaskController>();
        Author(Asset<BaseTask>("gather_wood"), "<TaskProgressTarget>k__BackingField", FirstTarget);
        prepare?.Invoke(this);
        Run.Until(() => Tasks.IsInitialized);
    }

    public GameRun Run { get; }

    public TaskController Tasks { get; }

    public string Current => Tasks.CurrentTask!.Name;

    /// <summary>The texts on the card, as a player reads them.</summary>
    public string Card => Read(Run.Find<TaskPanelController>().Object);

    public static string Read(SceneObject panel)
    {
        var labels = new List<Label>();
        panel.GetAllInChildren(labels);
        return string.Join(" | ", labels.Where(label => label.IsRunning).Select(label => label.Text));
    }

    /// <summary>Sets a field that content would set.</summary>
    public static void Author(object owner, string field, object value)
    {
        for (var type = owner.GetType(); type is not null; type = type.BaseType)
            type.GetField(field, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.DeclaredOnly)?.SetValue(owner, value);
    }

    public T Asset<T>(string name) where T : Asset => Run.World.Assets.Get<T>(name);

    public TaskID Id(string name) => Asset<TaskID>(name);

    public void Give(string resource, int count) => Run.Give(resource, count);

    public void Settle() => Run.Run(ChangeSeconds);

    /// <summary>Answers a question of the tasks in place of the level's objects, until the test ends.</summary>
    public static void Answer<T>(Action<T> answer) where T : class => EventHolder<T>.AddListener(answer);

    public void Dispose()
    {
        Assert.Empty(Run.Errors);
        Run.Dispose();
    }
}
