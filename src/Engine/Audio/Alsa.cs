using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Audio;

/// <summary>Silences Linux's sound library, which prints errors of its own where there is no sound card.</summary>
static unsafe class Alsa
{
    public static void Hush()
    {
        // The library is never freed, because the handler lasts only as long as the library stays loaded.
        if (
            OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler)
        )
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly]
    static void Ignore() { }
}
