using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Engine;

/// <summary>
/// Hears when something besides the window's own button asks the program to end: a signal, a console that closes, or the end of
/// a Windows session. Dispose of it when everything is saved: Windows waits for that, a few seconds at most.
/// </summary>
internal sealed class QuitRequests : IDisposable
{
    private readonly PosixSignalRegistration[] _signals;
    private readonly ManualResetEventSlim _isSaved = new();
    private volatile bool _hasCome;

    public QuitRequests()
    {
        PosixSignal[] signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
        _signals = [.. signals.Select(signal => PosixSignalRegistration.Create(signal, OnSignal))];

        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded += OnSessionEnded;
    }

    public bool HasCome => _hasCome;

    public void Dispose()
    {
        _isSaved.Set();

        if (OperatingSystem.IsWindows())
            SystemEvents.SessionEnded -= OnSessionEnded;

        foreach (var signal in _signals)
            signal.Dispose();
    }

    private void OnSignal(PosixSignalContext signal)
    {
        // The first signal lets the game end in order; a second one is left to the system, for a game that hangs.
        (signal.Cancel, _hasCome) = (!_hasCome, true);

        // Windows cancels nothing but Ctrl+C, and ends the program as soon as this returns.
        if (OperatingSystem.IsWindows() && signal.Signal != PosixSignal.SIGINT)
            _isSaved.Wait();
    }

    private void OnSessionEnded(object sender, SessionEndedEventArgs e)
    {
        _hasCome = true;
        _isSaved.Wait();
    }
}
