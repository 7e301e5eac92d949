namespace Engine;

/// <summary>Collects the mistakes that checks find in content, with file and line.</summary>
public sealed class ContentCheck
{
    private readonly ContentProblems _problems;
    private readonly object? _subject;

    internal ContentCheck(ContentProblems problems, object? subject = null)
    {
        _problems = problems;
        _subject = subject;
    }

    /// <summary>Reports a field of the checked object, or one further in, as in "Motion.Speed", unless a condition holds.</summary>
    public void That(bool condition, string field, string problem)
    {
        if (condition)
            return;

        if (_subject is null)
            Report($"{field}: {problem}");
        else
            Report(_subject, field, problem);
    }

    /// <summary>Reports a field of any component, asset or embedded object.</summary>
    public void Report(object owner, string field, string problem) =>
        _problems.Add(owner, string.Join('.', field.Split('.').Select(AuthoredMember.KeyOf)), problem);

    /// <summary>Reports something that no field is to blame for.</summary>
    public void Report(string problem) => _problems.Add(problem);
}
