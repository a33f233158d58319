using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Windowing;

/// <summary>Calls SDL directly, in the library that MonoGame brings.</summary>
static unsafe class Sdl
{
    const string Library = "SDL2";
    const uint Video = 0x20;
    const int OverridesEnvironment = 2;

    static Sdl() =>
        NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, (name, assembly, path) =>
            name == Library ? NativeLibrary.Load(FileName, assembly, path) : 0
        );

    public static string Clipboard
    {
        get
        {
            var text = SDL_GetClipboardText();
            var copy = Marshal.PtrToStringUTF8(text) ?? "";
            SDL_free(text);
            return copy;
        }
        set => _ = SDL_SetClipboardText(value);
    }

    /// <summary>The part of the first display that no bar or dock covers. Null if SDL doesn't know it.</summary>
    public static Rect? UsableArea
    {
        get
        {
            var bounds = stackalloc int[4];
            return SDL_GetDisplayUsableBounds(0, bounds) == 0 ? new Rect(bounds[0], bounds[1], bounds[2], bounds[3]) : null;
        }
    }

    static string FileName =>
        OperatingSystem.IsWindows() ? "SDL2.dll"
        : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib"
        : "libSDL2-2.0.so.0";

    /// <summary>Starts video and returns whether there is a display. Without one, SDL would draw into nothing.</summary>
    public static bool FindDisplay() =>
        (!OperatingSystem.IsLinux() || IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY"))
        && SDL_InitSubSystem(Video) == 0
        && Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) is not ("offscreen" or "dummy");

    public static void SetHint(string name, string value) => _ = SDL_SetHintWithPriority(name, value, OverridesEnvironment);

    /// <summary>Sets the name by which docks and window rules know the program. This works only before video is started.</summary>
    public static void SetWindowClass(string name)
    {
        _ = SDL_setenv("SDL_VIDEO_X11_WMCLASS", name, overwrite: 0);
        _ = SDL_setenv("SDL_VIDEO_WAYLAND_WMCLASS", name, overwrite: 0);
    }

    public static void SetSmallestSize(nint window, Vector2 size) => SDL_SetWindowMinimumSize(window, (int)size.X, (int)size.Y);

    /// <summary>Moves the window. The corner is the top left of the window's content, without the frame.</summary>
    public static void Place(nint window, Vector2 corner) => SDL_SetWindowPosition(window, (int)corner.X, (int)corner.Y);

    /// <summary>
    /// The widths of the system's window frame at the top left and bottom right. On Linux they are known only once the window shows.
    /// </summary>
    public static (Vector2 TopLeft, Vector2 BottomRight) FrameOf(nint window) =>
        SDL_GetWindowBordersSize(window, out int top, out int left, out int bottom, out int right) == 0
            ? (new Vector2(left, top), new Vector2(right, bottom))
            : default;

    /// <param name="isMinimised">Only a minimised window is restored: a maximised one would become small.</param>
    public static void BringForward(nint window, bool isMinimised)
    {
        if (isMinimised)
            SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    /// <summary>Calls the listener for each event when SDL queues the event.</summary>
    public static void Watch(delegate* unmanaged<nint, SdlEvent*, int> listener) => SDL_AddEventWatch(listener, 0);

    /// <param name="rows">RGBA bytes from the icon's top left pixel on, <paramref name="pitch"/> bytes a row.</param>
    public static void SetIcon(nint window, ReadOnlySpan<byte> rows, int width, int height, int pitch)
    {
        fixed (byte* pixels = rows)
        {
            var surface = SDL_CreateRGBSurfaceFrom(pixels, width, height, 32, pitch, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
            SDL_SetWindowIcon(window, surface);
            SDL_FreeSurface(surface);
        }
    }

    static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    [DllImport(Library)]
    static extern nint SDL_CreateRGBSurfaceFrom(byte* pixels, int width, int height, int depth, int pitch, uint r, uint g, uint b, uint a);

    [DllImport(Library)]
    static extern void SDL_SetWindowIcon(nint window, nint surface);

    [DllImport(Library)]
    static extern void SDL_SetWindowMinimumSize(nint window, int width, int height);

    [DllImport(Library)]
    static extern void SDL_SetWindowPosition(nint window, int x, int y);

    [DllImport(Library)]
    static extern int SDL_GetWindowBordersSize(nint window, out int top, out int left, out int bottom, out int right);

    [DllImport(Library)]
    static extern void SDL_RestoreWindow(nint window);

    [DllImport(Library)]
    static extern void SDL_RaiseWindow(nint window);

    [DllImport(Library)]
    static extern int SDL_setenv(
        [MarshalAs(UnmanagedType.LPUTF8Str)] string name,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string value,
        int overwrite
    );

    [DllImport(Library)]
    static extern void SDL_FreeSurface(nint surface);

    [DllImport(Library)]
    static extern int SDL_InitSubSystem(uint flags);

    [DllImport(Library)]
    static extern nint SDL_GetCurrentVideoDriver();

    [DllImport(Library)]
    static extern int SDL_SetHintWithPriority(
        [MarshalAs(UnmanagedType.LPUTF8Str)] string name,
        [MarshalAs(UnmanagedType.LPUTF8Str)] string value,
        int priority
    );

    [DllImport(Library)]
    static extern int SDL_GetDisplayUsableBounds(int display, int* bounds);

    [DllImport(Library)]
    static extern void SDL_AddEventWatch(delegate* unmanaged<nint, SdlEvent*, int> listener, nint data);

    [DllImport(Library)]
    static extern nint SDL_GetClipboardText();

    [DllImport(Library)]
    static extern int SDL_SetClipboardText([MarshalAs(UnmanagedType.LPUTF8Str)] string text);

    [DllImport(Library)]
    static extern void SDL_free(nint memory);
}
