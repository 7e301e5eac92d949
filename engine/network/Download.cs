namespace Engine;

/// <summary>Something asked of a server. Its answer comes once, on the main thread: wait for it, or give a callback.</summary>
public sealed class Download : IOperation
{
    internal Download(string address) => Address = address;

    public string Address { get; }

    public bool IsDone { get; private set; }

    /// <summary>What went wrong, in words; nothing after a success.</summary>
    public string? Error { get; private set; }

    public bool IsSuccess => IsDone && Error is null;

    /// <summary>The HTTP status, or 0 if the server didn't answer at all.</summary>
    public int Status { get; private set; }

    public string Body { get; private set; } = "";

    internal void Finish(WebAnswer answer)
    {
        Status = answer.Status;
        Body = answer.Body;
        Error = answer.Error ?? (answer.Status is >= 200 and < 300 ? null : $"The server answered with status {answer.Status}.");
        IsDone = true;
    }
}
