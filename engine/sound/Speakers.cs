using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The computer's sound device. It asks a mixer for samples whenever it runs low, on a thread of its own.</summary>
internal sealed unsafe class Speakers : IDisposable
{
    // The device's call carries no data, and a program has one device.
    private static volatile Mixer? _mixer;

    private readonly AudioStream _stream;

    private Speakers()
    {
        _stream = Raylib.LoadAudioStream(AudioClip.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
    }

    /// <summary>Nothing if there is no device.</summary>
    public static Speakers? Open(Mixer mixer)
    {
        SilenceAlsa();
        Raylib.InitAudioDevice();

        if (!Raylib.IsAudioDeviceReady())
            return null;

        _mixer = mixer;
        return new Speakers();
    }

    public void Dispose()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        _mixer = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* samples, uint frames) => _mixer?.Mix(new Span<float>(samples, (int)frames * 2));

    /// <summary>On a machine without a sound card, ALSA would write twenty lines of its own.</summary>
    private static void SilenceAlsa()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore() { }
}
