namespace Engine;

public enum LogLevel
{
    Message,
    Warning,
    Error,
}

/// <summary>The program's log. Listeners get the text, the stack trace of an exception, and the level.</summary>
public sealed class Log
{
    public delegate void Listener(LogLevel level, string text, string stackTrace);

    private bool _isReportingListener;

    public event Listener? Written;

    public int ErrorCount { get; private set; }

    public void Message(string text) => Write(LogLevel.Message, text);

    public void Warning(string text) => Write(LogLevel.Warning, text);

    public void Error(string text) => Write(LogLevel.Error, text);

    public void Error(Exception exception, string where) =>
        Write(LogLevel.Error, $"{where}: {exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "");

    /// <summary>
    /// Runs one callback of the game. What it throws is logged and goes no further, so that a broken component
    /// doesn't stop the others. Only a <see cref="LaunchException"/> ends the program.
    /// </summary>
    public void Guard<T>(T argument, Action<T> callback)
    {
        try
        {
            callback(argument);
        }
        catch (Exception exception) when (exception is not LaunchException)
        {
            Error(exception, argument?.ToString() ?? callback.Method.Name);
        }
    }

    /// <inheritdoc cref="Guard{T}(T, Action{T})"/>
    public void Guard<T, TOther>(T argument, TOther other, Action<T, TOther> callback)
    {
        try
        {
            callback(argument, other);
        }
        catch (Exception exception) when (exception is not LaunchException)
        {
            Error(exception, argument?.ToString() ?? callback.Method.Name);
        }
    }

    private void Write(LogLevel level, string text, string stackTrace = "")
    {
        if (level == LogLevel.Error)
            ErrorCount++;

        foreach (var listener in Delegate.EnumerateInvocationList(Written))
        {
            try
            {
                listener(level, text, stackTrace);
            }
            catch (Exception exception)
            {
                ReportListener(exception);
            }
        }
    }

    /// <summary>Reports a listener's exception to all listeners. Exceptions during this report are ignored, or it would never end.</summary>
    private void ReportListener(Exception exception)
    {
        if (_isReportingListener)
            return;

        _isReportingListener = true;
        Error(exception, "A listener of the log");
        _isReportingListener = false;
    }
}
