namespace Game.UI;

/// <summary>Plays the lines of a conversation one after the other, each in a bubble at its speaker. All people of a scene share it.</summary>
public sealed class DialogueNPCCanvas : Component
{
    /// <summary>How far the view may turn away from the usual one, in degrees.</summary>
    private const float WidestTurn = 45;

    [Authored] private readonly DialogueBubble _leftOrientated = null!;
    [Authored] private readonly DialogueBubble _rightOrientated = null!;

    /// <summary>Below the canvas, so that it is live for exactly as long as somebody talks.</summary>
    [Authored, FillsItself] private readonly VirtualCamera _closeShot = null!;

    private Transform _characterTr = null!;
    private Vector3 _usualOffset;
    private Quaternion _usualRotation;

    /// <summary>Nothing in a monologue.</summary>
    private Transform? _npcTr;

    private IReadOnlyList<Replica> _rescueDialogue = [];
    private int _replicaIndex;

    /// <summary>Comes after the last line, and then forgets its listeners.</summary>
    public event Action? OnDialogueCompleted;

    [Inject]
    public void Construct(CharacterController character)
    {
        _closeShot.FollowTarget = _characterTr = character.Transform;
        (_usualOffset, _usualRotation) = (_closeShot.FollowOffset, _closeShot.Transform.Rotation);
    }

    public void InitializeDialogue(IReadOnlyList<Replica> dialogue, Transform npcTr) => Begin(dialogue, npcTr);

    /// <summary>The player says all the lines.</summary>
    public void InitializeMonolog(IReadOnlyList<Replica> dialogue) => Begin(dialogue, null);

    public Transform GetAnchor(bool isNPCSay) => isNPCSay && _npcTr is not null ? _npcTr : _characterTr;

    private void Begin(IReadOnlyList<Replica> dialogue, Transform? npcTr)
    {
        (_rescueDialogue, _npcTr, _replicaIndex) = (dialogue, npcTr, 0);
        TurnView();
        Object.SetActive(true);
        _leftOrientated.Clean();
        _rightOrientated.Clean();
        ShowNextLine();
    }

    /// <summary>Shows two speakers side by side, where one would hide the other.</summary>
    private void TurnView()
    {
        var way = _npcTr is null ? Vector3.Zero : _npcTr.Position - _characterTr.Position;
        var fromLeft = way.X < 0 ? -way : way;
        var turn = Math.Clamp(MathF.Atan2(-fromLeft.Z, fromLeft.X) * Angles.ToDegrees, -WidestTurn, WidestTurn);
        var rotation = Angles.Yaw(turn);
        _closeShot.FollowOffset = Vector3.Transform(_usualOffset, rotation);
        _closeShot.Transform.Rotation = rotation * _usualRotation;
    }

    private void ShowNextLine()
    {
        if (_replicaIndex == _rescueDialogue.Count)
        {
            Complete();
            return;
        }

        var line = _rescueDialogue[_replicaIndex++];
        var anchor = GetAnchor(line.IsNPCSay);

        // Each bubble opens away from the other speaker.
        var isLeft = _npcTr is not null && Vector3.Dot((anchor.Position * 2) - _npcTr.Position - _characterTr.Position, _closeShot.Transform.Right) < 0;
        (isLeft ? _leftOrientated : _rightOrientated).Initialize(anchor, line.GetText(), isNPC: anchor == _npcTr, ShowNextLine);
    }

    private void Complete()
    {
        // A listener may begin the next conversation.
        var listeners = OnDialogueCompleted;
        OnDialogueCompleted = null;
        Object.SetActive(false);
        listeners?.Invoke();
    }
}
