using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Windowing.Notices;

/// <summary>Shows notices in the notification centre of macOS, which accepts them only from a packaged program.</summary>
sealed class MacNotices : INoticeBoard
{
    const string Library = "/usr/lib/libobjc.dylib";

    public void Show(string title, string text)
    {
        nint centre = Send(objc_getClass("NSUserNotificationCenter"), "defaultUserNotificationCenter");
        nint notice = Send(objc_getClass("NSUserNotification"), "new");
        Send(notice, "setTitle:", Text(title));
        Send(notice, "setInformativeText:", Text(text));
        Send(centre, "deliverNotification:", notice);
        Send(notice, "release");
    }

    static nint Text(string text)
    {
        nint bytes = Marshal.StringToCoTaskMemUTF8(text);
        nint copy = Send(objc_getClass("NSString"), "stringWithUTF8String:", bytes);
        Marshal.FreeCoTaskMem(bytes);
        return copy;
    }

    /// <summary>Sends a message to an Objective-C object. If the receiver is null, nothing happens.</summary>
    static nint Send(nint receiver, string message, nint argument = 0) => objc_msgSend(receiver, sel_registerName(message), argument);

    [DllImport(Library)]
    static extern nint objc_getClass([MarshalAs(UnmanagedType.LPUTF8Str)] string name);

    [DllImport(Library)]
    static extern nint sel_registerName([MarshalAs(UnmanagedType.LPUTF8Str)] string name);

    [DllImport(Library)]
    static extern nint objc_msgSend(nint receiver, nint message, nint argument);
}
