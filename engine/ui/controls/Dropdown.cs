namespace Engine;

/// <summary>Chooses one of several texts from a list that opens on a click.</summary>
public sealed class Dropdown : Control, IPointerClick
{
    private readonly List<SceneObject> _rows = [];
    private int _chosen;

    public event Action<int>? Changed;

    [Authored]
    public List<string> Options { get; set; } = [];

    /// <summary>Shows the chosen text.</summary>
    [Authored]
    public Label? Caption { get; set; }

    /// <summary>Is switched on while the list is open; its layout sets out the rows.</summary>
    [Authored]
    public SceneObject? List { get; set; }

    /// <summary>A button with a label, below <see cref="List"/>. It stays switched off; each option gets a copy.</summary>
    [Authored]
    public SceneObject? Row { get; set; }

    [Authored]
    public int Chosen
    {
        get => _chosen;
        set
        {
            if (_chosen == value)
                return;

            SetQuietly(value);
            Changed?.Invoke(value);
        }
    }

    public bool IsOpen => List is { IsSwitchedOn: true };

    /// <summary>Chooses without raising the event.</summary>
    public void SetQuietly(int option)
    {
        _chosen = option;

        if (Caption is not null)
            Caption.Text = option >= 0 && option < Options.Count ? Options[option] : "";
    }

    public void Close() => List?.SetActive(false);

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (IsOpen)
            Close();
        else if (IsInteractable)
            Open();
    }

    protected internal override void OnEnable()
    {
        Close();
        Row?.SetActive(false);
        SetQuietly(_chosen);
    }

    private void Open()
    {
        if (List is null || Row is null)
            return;

        foreach (var row in _rows)
            row.Destroy();

        _rows.Clear();

        for (var i = 0; i < Options.Count; i++)
            _rows.Add(MakeRow(Row, i));

        List.SetActive(true);
    }

    private SceneObject MakeRow(SceneObject template, int option)
    {
        var row = World.Objects.Copy(template, template.Transform.Parent);

        if (row.GetInChildren<Label>(includeInactive: true) is { } label)
            label.Text = Options[option];

        if (row.Get<Button>() is { } button)
        {
            button.Clicked += () =>
            {
                Close();
                Chosen = option;
            };
        }

        row.SetActive(true);
        return row;
    }
}
