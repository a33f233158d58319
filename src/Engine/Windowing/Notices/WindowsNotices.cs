/*
 * Puts up a notice through a taskbar icon and runs the given action when the notice or the icon is
 * clicked. The first Show creates a message-only window with Hear as its procedure; the shell
 * reports to that window, and Hear removes the icon after a click or a timeout. Windows calls Hear
 * without an instance, so the window and the action are static. The reports arrive on the thread
 * that first called Show, which must therefore pump messages.
 */
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Windowing.Notices;

/// <summary>Shows notices from an icon beside the taskbar's clock. The icon is there only while a notice is shown.</summary>
sealed unsafe class WindowsNotices : INoticeBoard
{
    const nint MessagesOnly = -3;
    const int Procedure = -4;
    const int ProgramIcon = 32512;

    /// <summary>
    /// Shared by all instances: constructing another one replaces the action, even for a notice
    /// already shown.
    /// </summary>
    static Action? clicked;
    static nint window;

    public WindowsNotices(Action clicked) => WindowsNotices.clicked = clicked;

    enum Step : uint
    {
        Add,
        Change,
        Remove,
    }

    enum Happening : uint
    {
        /// <summary>
        /// The number of the message that the shell sends for the icon. The other values arrive in
        /// that message's second parameter.
        /// </summary>
        Any = 0x8001,
        IconClicked = 0x202,
        TimedOut = 0x404,
        NoticeClicked = 0x405,
    }

    [Flags]
    enum Parts : uint
    {
        Message = 1,
        Icon = 2,
        Notice = 16,
    }

    public void Show(string title, string text)
    {
        if (window == 0)
        {
            window = CreateWindowExW(0, "STATIC", null, 0, 0, 0, 0, 0, MessagesOnly, 0, 0, 0);
            // Hear is passed as a plain function pointer, so no delegate has to be kept alive.
            SetWindowLongPtrW(window, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Hear);
        }

        var icon = Icon();
        icon.Parts = Parts.Message | Parts.Icon | Parts.Notice;
        icon.Message = Happening.Any;
        icon.Picture = LoadIconW(GetModuleHandleW(0), ProgramIcon);
        // The struct starts zeroed and Write leaves the last place free, so the text stays
        // terminated: of 300 characters, 255 are copied.
        Write(title, icon.Title, 64);
        Write(text, icon.Text, 256);
        // Adding fails while an earlier notice's icon is still there, as window and id are the
        // same. Changing it then replaces the notice.
        if (!Shell_NotifyIconW(Step.Add, &icon))
            Shell_NotifyIconW(Step.Change, &icon);
    }

    static NotifyIcon Icon() => new() { Size = (uint)sizeof(NotifyIcon), Window = window };

    /// <summary>Copies as much of the text as fits.</summary>
    static void Write(string text, char* place, int size) =>
        text.AsSpan(0, Math.Min(text.Length, size - 1)).CopyTo(new Span<char>(place, size));

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint message, nint first, nint second)
    {
        if (message != (uint)Happening.Any)
            return DefWindowProcW(window, message, first, second);
        var happening = (Happening)second;
        if (happening is Happening.IconClicked or Happening.NoticeClicked)
            clicked?.Invoke();
        if (happening is Happening.IconClicked or Happening.NoticeClicked or Happening.TimedOut)
        {
            // The window and the id 0 are enough to identify the icon. After the removal, the next
            // Show adds it anew.
            var icon = Icon();
            Shell_NotifyIconW(Step.Remove, &icon);
        }
        return 0;
    }

    [DllImport("shell32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    static extern bool Shell_NotifyIconW(Step step, NotifyIcon* icon);

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern nint CreateWindowExW(
        uint extendedStyle,
        string kind,
        string? title,
        uint style,
        int x,
        int y,
        int width,
        int height,
        nint parent,
        nint menu,
        nint program,
        nint data
    );

    [DllImport("user32")]
    static extern nint SetWindowLongPtrW(nint window, int index, nint value);

    [DllImport("user32")]
    static extern nint DefWindowProcW(nint window, uint message, nint first, nint second);

    [DllImport("user32")]
    static extern nint LoadIconW(nint program, nint name);

    [DllImport("kernel32")]
    static extern nint GetModuleHandleW(nint name);

    /// <summary>The Windows structure NOTIFYICONDATAW.</summary>
    [StructLayout(LayoutKind.Sequential, CharSet = CharSet.Unicode)]
    struct NotifyIcon
    {
        public uint Size;
        public nint Window;
        public uint Id;
        public Parts Parts;
        public Happening Message;
        public nint Picture;
        public fixed char Tip[128];
        public uint State;
        public uint StateMask;
        public fixed char Text[256];
        public uint Version;
        public fixed char Title[64];
        public uint Look;
        public Guid Guid;
        public nint LargePicture;
    }
}
