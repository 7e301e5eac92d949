using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Hears the left mouse button go down in the system's own events. Raylib tells only how it stands at each frame, and so misses
/// the taps of touchpads, which are shorter.
/// </summary>
internal static unsafe class PressWatch
{
    private static volatile bool _wasPressed;
    private static nint _windowsHook;
    private static uint _macPresses;
    private static delegate* unmanaged[Cdecl]<nint, nint, byte*, int> _readPress;

    /// <summary>Once for each window, as soon as it is open.</summary>
    public static void Begin()
    {
        const int MessagesTaken = 3;
        const int ButtonPress = 4;

        if (OperatingSystem.IsWindows() && _windowsHook == 0)
            _windowsHook = SetWindowsHookEx(MessagesTaken, &OnWindowsMessage, 0, GetCurrentThreadId());
        else if (OperatingSystem.IsLinux() && GetDisplay() is not 0 and var display)
            _readPress = SetEventReader(display, ButtonPress, &ReadPress);
        else if (OperatingSystem.IsMacOS())
            _macPresses = CountMacPresses();
    }

    /// <summary>Whether it went down over the window since the last call.</summary>
    public static bool Take()
    {
        if (OperatingSystem.IsMacOS())
        {
            var presses = CountMacPresses();
            _wasPressed = presses != _macPresses && Raylib.IsCursorOnScreen();
            _macPresses = presses;
        }

        var wasPressed = _wasPressed;
        _wasPressed = false;
        return wasPressed;
    }

    /// <summary>In the windows of all programs.</summary>
    private static uint CountMacPresses()
    {
        const int WholeSession = 0;
        const int LeftButtonDown = 1;
        return CountMacEvents(WholeSession, LeftButtonDown);
    }

    [UnmanagedCallersOnly]
    private static nint OnWindowsMessage(int code, nint isRemoved, nint message)
    {
        const int LeftButtonDown = 0x201;

        // The kind of a message follows its window.
        if (code >= 0 && isRemoved != 0 && ((int*)message)[sizeof(nint) / sizeof(int)] == LeftButtonDown)
            _wasPressed = true;

        return CallNextHook(0, code, isRemoved, message);
    }

    /// <summary>Turns what the X server sends for a press into an event, as the system's library does, and takes note of it.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int ReadPress(nint display, nint target, byte* sent)
    {
        // The button's number follows the kind of the event.
        _wasPressed |= sent[1] == 1;
        return _readPress(display, target, sent);
    }

    [DllImport("user32", EntryPoint = "SetWindowsHookExW")]
    private static extern nint SetWindowsHookEx(int kind, delegate* unmanaged<int, nint, nint, nint> hook, nint module, uint thread);

    [DllImport("user32", EntryPoint = "CallNextHookEx")]
    private static extern nint CallNextHook(nint hook, int code, nint isRemoved, nint message);

    [DllImport("kernel32")]
    private static extern uint GetCurrentThreadId();

    [DllImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static extern nint GetDisplay();

    [DllImport("libX11.so.6", EntryPoint = "XESetWireToEvent")]
    private static extern delegate* unmanaged[Cdecl]<nint, nint, byte*, int> SetEventReader(
        nint display, int kind, delegate* unmanaged[Cdecl]<nint, nint, byte*, int> reader);

    [DllImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics", EntryPoint = "CGEventSourceCounterForEventType")]
    private static extern uint CountMacEvents(int source, int kind);
}
