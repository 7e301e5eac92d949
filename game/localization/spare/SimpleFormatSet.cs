namespace Game.Entity;

/// <summary>Shows a text followed by plain texts, which have to be set anew before each showing.</summary>
public sealed class SimpleFormatSet : LocalizationTextSetter
{
    private readonly List<string> objectsToAdd = [];
    private FormatObject[] cashedObjectsToAdd = [];

    protected override string DefaultFormat => "{0}{1}";

    protected override IEnumerable<FormatObject> AdditionalFormats => cashedObjectsToAdd;

    public void SetObject(string text) => objectsToAdd.Add(text);

    public void SetObjects(params IEnumerable<string> texts) => objectsToAdd.AddRange(texts);

    protected override void TakeSnapshot()
    {
        cashedObjectsToAdd = [.. objectsToAdd.Select(text => new FormatObject(text))];
        objectsToAdd.Clear();
    }
}
