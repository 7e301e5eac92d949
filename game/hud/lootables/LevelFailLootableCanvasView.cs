/*
 * Lends a fixed set of messages to lootables. A free message waits switched off in the queue; a
 * lent one is out of the queue and known by its anchor point. The message itself calls GiveBack
 * after fading, which returns it to the queue.
 */
namespace Game.UI;

/// <summary>Shows which tool a lootable needs, with one of a few badges. While all are in use, further requests are ignored.</summary>
public sealed class LevelFailLootableCanvasView : LootableCanvasView
{
    [Authored] private readonly UiRect _canvasRT = null!;
    [Authored, FillsItself] private readonly List<LevelFailMessage> _levelFailMessages = [];

    private readonly Queue<LevelFailMessage> _messagesQueue = [];
    /// <summary>
    /// Made at the first request and then reused, so later requests create no new delegate.
    /// </summary>
    private Action<LevelFailMessage>? _giveBack;

    public override void OnInitializing()
    {
        foreach (var message in _levelFailMessages)
            GiveBack(message);
    }

    public override void OnSubscribeEvents() => Model.OnLevelFailed += OnLevelFailed;

    public override void OnUnsubscribeEvents() => Model.OnLevelFailed -= OnLevelFailed;

    private void OnLevelFailed(int level, Transform point)
    {
        // A repeated request for the same point only prolongs its message, so one lootable never
        // holds two. The level already written stays.
        foreach (var message in _levelFailMessages)
        {
            if (message.AnchorPoint != point)
                continue;

            message.IncreaseMessageTimelife(_giveBack ??= GiveBack);
            return;
        }

        if (!_messagesQueue.TryDequeue(out var next))
            return;

        next.Object.SetActive(true);
        next.SetLevelMessage(level);
        next.ApplyMessage(point, _canvasRT, _giveBack ??= GiveBack);
    }

    private void GiveBack(LevelFailMessage message)
    {
        _messagesQueue.Enqueue(message);
        message.Object.SetActive(false);
    }
}
