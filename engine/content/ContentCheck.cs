namespace Engine;

/// <summary>Collects the mistakes that checks find in content, with file and line.</summary>
public sealed class ContentCheck
{
    private readonly ContentProblems _problems;
    private readonly object? _subject;

    /// <summary>Leads from the subject to an object inside it, as in "motion.".</summary>
    private readonly string _path;

    internal ContentCheck(ContentProblems problems, object? subject = null, string path = "")
    {
        _problems = problems;
        _subject = subject;
        _path = path;
    }

    /// <summary>Reports a field of the checked object, or one further in, as in "Motion.Speed", unless a condition holds.</summary>
    public void That(bool condition, string field, string problem)
    {
        if (condition)
            return;

        if (_subject is null)
            Report($"{field}: {problem}");
        else
            Report(_subject, _path + field, problem);
    }

    /// <summary>Reports a field of any component, asset or embedded object.</summary>
    public void Report(object owner, string field, string problem) =>
        _problems.Add(owner, string.Join('.', field.Split('.').Select(AuthoredMember.KeyOf)), problem);

    /// <summary>Checks an object that the subject holds. If content says nothing about it, its mistakes are the subject's.</summary>
    internal ContentCheck Inside(object part, string key) =>
        _problems.Knows(part) ? new(_problems, part) : new(_problems, _subject, $"{_path}{key}.");

    /// <summary>Reports something that no field is to blame for.</summary>
    public void Report(string problem) => _problems.Add(problem);
}
