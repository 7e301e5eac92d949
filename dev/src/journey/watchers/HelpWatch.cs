using Game.Events;
using Game.UI;

namespace Dev.Journeys;

/// <summary>
/// Looks over the shoulder of a player who has only the screen, and knows the map: whenever he taps for help, the camera has to fly to
/// something that helps.
/// </summary>
public sealed class HelpWatch
{
    /// <summary>Seconds of play within which the camera has to set out, and within which the screen has to tell him anything at all.</summary>
    private const double FlightPatience = 1, Patience = 15;

    /// <summary>Metres from a task's place within which the camera shows it.</summary>
    private const float SamePlace = 1;

    private readonly Session _session;
    private readonly WholeMap _map;
    private readonly Gatherer _local;
    private readonly TaskCard _card;
    private readonly HashSet<Transform> _tooHard = [];
    private (string Tap, IReadOnlyList<ResourceData> Missing, double At)? _question;
    private double _knewAt;

    /// <summary>Make it after a start's first frame, in which the game clears the bus.</summary>
    public HelpWatch(Session session, Player player)
    {
        (_session, _map, _card) = (session, new WholeMap(session), new TaskCard(session));
        _local = new Gatherer(session, new Walker(session, player.Hand, new RandomSource(0)), _map);
        player.Lookout.Asked += OnAsked;
        player.Hand.Tapping += OnTapping;

        new Listeners()
            .On<TaskEvents.Observe.OnCameraTargetFocus>(e => Judge(e.Target))
            .On<CameraEvents.OnCameraTutorialFocus>(e => Judge(e.Target))
            .Add();
    }

    /// <summary>What a person would complain about.</summary>
    public string? Fault { get; private set; }

    private BaseTask Task => _session.Find<TaskController>()!.CurrentTask!;

    private double Now => _session.World.Time.Now;

    /// <summary>Call it after every move.</summary>
    public void Look(Player player)
    {
        if (player.Doing != Newcomer.AtLoss)
            _knewAt = Now;

        if (_question is { } question && Now > question.At + FlightPatience)
            Fault ??= $"{question.Tap}, and nothing answered.";
        else if (Now > _knewAt + Patience)
            Fault ??= $"for {Patience} seconds, the screen has told him nothing about {Task.Name}.";
    }

    private static string NamesOf(IReadOnlyList<ResourceData> resources) => string.Join(" and ", resources.Select(resource => resource.Name));

    private void OnAsked(Control control, IReadOnlyList<ResourceData> missing) =>
        _question = ($"he asked for {(missing.Count > 0 ? NamesOf(missing) : "the way")} in {Task.Name} by a tap on {control.Object.Path}", missing, Now);

    private void OnTapping(Control control)
    {
        if (control.Object.GetInParents<RaidLoadingCanvas>() is not null && _card.MissingFor(Task) is [_, ..] missing && missing.TrueForAll(_local.HasSource))
            Fault ??= $"he was led to a raid for {NamesOf(missing)} in {Task.Name}, which stands at home.";
    }

    private void Judge(Transform shown)
    {
        if (_question is { } question && !Helps(shown, question.Missing))
            Fault ??= $"{question.Tap}, and was shown {shown.Object.Path}, which is no help.";

        _question = null;
    }

    private bool Helps(Transform shown, IReadOnlyList<ResourceData> missing)
    {
        if (missing.Count == 0)
            return _map.PlacesOf(Task).Any(place => Vector3.Distance(place, shown.Position) < SamePlace);

        if (shown.Object.Get<LootableController>() is { } thing)
            return missing.Any(thing.Holds) && (thing.Level <= CharacterSaveHandler.ToolLevel || TellsOfBetterTool(shown, missing));

        // A raid or the crafting station: for what nothing else gives.
        return shown.Object.Get<ResourcePickUpController>() is { } bundle ? missing.Contains(bundle.GetResource) : !missing.All(_local.HasSource);
    }

    /// <summary>It does if there is nothing for his own tool, and only once: then he knows.</summary>
    private bool TellsOfBetterTool(Transform shown, IReadOnlyList<ResourceData> missing) => !missing.Any(_local.HasSource) && _tooHard.Add(shown);
}
