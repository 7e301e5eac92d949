namespace Game.UI;

/// <summary>Types one of its phrases each time it is shown. All come once, in a random order, before any comes again.</summary>
public sealed class PhraseBubble : Component, IChecked
{
    [Authored] private readonly List<LocalizationTextSetter> _phrases = [];
    [Authored, FillsItself] private readonly SpeechText _phraseText = null!;

    private Queue<LocalizationTextSetter> _phrasesOrder = [];

    void IChecked.Check(ContentCheck check) => check.That(_phrases.Count > 0, nameof(_phrases), "has to list at least one phrase.");

    protected override void OnEnable()
    {
        if (_phrasesOrder.Count == 0)
        {
            var shuffled = _phrases.ToList();
            World.Random.Shuffle(shuffled);
            _phrasesOrder = new(shuffled);
        }

        _phraseText.Type(_phrasesOrder.Dequeue());
    }
}
