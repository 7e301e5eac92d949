namespace Engine;

/// <summary>
/// Everything below the content folder. Whatever is loaded from there is loaded whole: references may go round in
/// circles, and all mistakes are reported together.
/// </summary>
public sealed class Content
{
    private readonly World _world;

    internal Content(World world)
    {
        _world = world;
        Folder = world.Options.ContentFolder;
        Classes = new ContentClasses(world.Options.Assemblies);
        Work = new ContentWork(Problems);
        Values = new ValueReader(world, this, new ReferenceReader(world, Problems));
        Actions = new ActionReader(this);
        Gaps = new GapFiller(this);
        Objects = new ObjectReader(world, this);
    }

    /// <summary>
    /// Loads everything once, scenes included, and asks every <see cref="IChecked"/> and <see cref="IContentRule"/>.
    /// Nothing comes to life.
    /// </summary>
    /// <exception cref="ContentException">There are mistakes. The message names them all, with file, line and field.</exception>
    public void Check() => LoadAll();

    /// <summary>The same as <see cref="Check"/>, for tools that go on to look at what was loaded.</summary>
    public AllContent LoadAll() => Load(skipsBases: false);

    /// <summary>
    /// The same as <see cref="Check"/> in half the time, for the start of the game: a template that other objects are built on is checked
    /// only as a part of them, and the scenes are kept for their first load.
    /// </summary>
    public void Prepare() => _world.Scenes.Keep(Load(skipsBases: true).Scenes);

    internal string Folder { get; }

    internal ContentClasses Classes { get; }

    internal ContentProblems Problems { get; } = new();

    internal ContentWork Work { get; }

    internal ValueReader Values { get; }

    internal ActionReader Actions { get; }

    internal GapFiller Gaps { get; }

    internal ObjectReader Objects { get; }

    /// <summary>Reads a file by its path in the content folder; reports one that isn't JSON.</summary>
    internal ContentNode? Read(string path)
    {
        try
        {
            return ContentReader.ReadFile(Path.Combine(Folder, path), path);
        }
        catch (ContentException exception)
        {
            Problems.AddCause(exception.Message);
            return null;
        }
    }

    private AllContent Load(bool skipsBases) => Work.Load(() =>
    {
        var all = new AllContent(_world, skipsBases);
        Work.Add(ContentStep.Rules, () => CheckRules(all));
        return all;
    });

    private void CheckRules(AllContent all)
    {
        if (Problems.HasCauses)
            return;

        foreach (var rule in Classes.CreateAll<IContentRule>())
        {
            try
            {
                rule.Check(all, new ContentCheck(Problems));
            }
            catch (Exception) when (Problems.Any)
            {
                // It stumbled over what is missing or wrong, which is reported already.
            }
        }
    }

    /// <summary>Sets an object's values as soon as everything exists that they may refer to.</summary>
    internal void FillLater(object owner, ContentNode values, Scope scope)
    {
        Problems.Remember(owner, values);
        Work.Add(ContentStep.Values, () => Values.ReadMembers(values, owner, scope));
    }

    /// <summary>Has a new component or asset set its defaults first, and fill its gaps and check itself last.</summary>
    internal void Finish(object made, SceneObject? around)
    {
        if (made is IHasDefaults withDefaults)
            Work.Add(ContentStep.Defaults, withDefaults.SetDefaults);

        Work.Add(ContentStep.Gaps, () => Gaps.Fill(made, around));
    }
}
