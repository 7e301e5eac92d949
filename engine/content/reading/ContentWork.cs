namespace Engine;

/// <summary>The steps of loading content. Each begins only when no work is left in an earlier one.</summary>
internal enum ContentStep
{
    /// <summary>Objects and their components are created.</summary>
    Objects,

    /// <summary>Components set their own defaults.</summary>
    Defaults,

    /// <summary>Values are set; all objects that they may refer to exist by now.</summary>
    Values,

    /// <summary>What content leaves out is filled in, or reported as missing.</summary>
    Gaps,

    /// <summary>Components and assets check themselves.</summary>
    Checks,

    /// <summary>Rules check how it all fits together.</summary>
    Rules,
}

/// <summary>
/// The work that is left to do for half-loaded content. Things may refer to each other in circles, so each one is
/// created first and filled later.
/// </summary>
internal sealed class ContentWork(ContentProblems problems)
{
    private readonly Queue<Action>[] _steps = [.. Enum.GetValues<ContentStep>().Select(_ => new Queue<Action>())];
    private int _depth;

    public int Left => _steps.Sum(step => step.Count);

    public void Add(ContentStep step, Action work) => _steps[(int)step].Enqueue(work);

    /// <summary>Begins to load something and, unless this is part of a greater work, finishes it.</summary>
    /// <exception cref="ContentException">Anything that was loaded along with it has mistakes.</exception>
    public T Load<T>(Func<T> begin)
    {
        _depth++;

        try
        {
            var result = begin();

            if (_depth == 1)
            {
                while (Advance())
                {
                }

                ThrowProblems();
            }

            return result;
        }
        catch (ContentException) when (_depth == 1)
        {
            // What is reported as missing may exist, but have mistakes.
            ThrowProblems();
            throw;
        }
        finally
        {
            _depth--;
        }
    }

    /// <exception cref="ContentException">Something that was loaded since the last call has mistakes.</exception>
    public void ThrowProblems()
    {
        if (problems.Take() is { } report)
            throw report;
    }

    /// <summary>Does some pieces of work, for loads that take several frames. False once nothing is left.</summary>
    public bool Advance(int pieces)
    {
        _depth++;

        try
        {
            while (pieces > 0 && Advance())
                pieces--;

            return Left > 0;
        }
        finally
        {
            _depth--;
        }
    }

    private bool Advance()
    {
        foreach (var step in _steps)
        {
            if (step.TryDequeue(out var work))
            {
                work();
                return true;
            }
        }

        return false;
    }
}
