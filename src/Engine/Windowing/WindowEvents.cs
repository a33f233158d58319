/*
 * Carries SDL's events to the input queue and the app's state. Listen registers Hear, which SDL
 * calls as it queues an event and which only stores a copy. Deliver later empties that queue in
 * order on its caller's thread, so the handling happens there and not inside SDL's callback.
 */
using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Windowing;

/// <summary>Hands the window's events to the engine. Every event is queued, so a slow frame loses no click.</summary>
static unsafe class WindowEvents
{
    static readonly ConcurrentQueue<SdlEvent> heard = [];

    public static void Listen() => Sdl.Watch(&Hear);

    public static void Deliver(Letterbox letterbox)
    {
        while (heard.TryDequeue(out var happening))
            Deliver(happening, letterbox);
    }

    public static void Deliver(in SdlEvent happening, Letterbox letterbox)
    {
        // Computed for every kind of event but used only for motion and buttons, where X and Y are
        // a position.
        var point = letterbox.ToScreen(new Vector2(happening.X, happening.Y));
        switch (happening.Type)
        {
            case SdlEvent.Kind.Window:
                Follow(happening.Change);
                break;
            case SdlEvent.Kind.MouseMotion:
                InputQueue.Move(point);
                break;
            case SdlEvent.Kind.MouseDown when happening.Button == SdlEvent.LeftButton:
                InputQueue.Press(point);
                break;
            case SdlEvent.Kind.MouseUp when happening.Button == SdlEvent.LeftButton:
                InputQueue.Release(point);
                break;
            case SdlEvent.Kind.MouseWheel:
                InputQueue.Wheel(happening.Notches);
                break;
        }
    }

    static void Follow(SdlEvent.WindowChange change)
    {
        // Minimising cancels input and pauses, while losing focus cancels input without pausing.
        // Restoring or maximising ends the pause.
        if (change is SdlEvent.WindowChange.FocusLost or SdlEvent.WindowChange.Minimised)
            InputQueue.Cancel();
        if (change is SdlEvent.WindowChange.FocusLost or SdlEvent.WindowChange.FocusGained)
            App.SetFocused(change == SdlEvent.WindowChange.FocusGained);
        if (change is SdlEvent.WindowChange.Minimised or SdlEvent.WindowChange.Restored or SdlEvent.WindowChange.Maximised)
            App.SetPaused(change == SdlEvent.WindowChange.Minimised);
    }

    [UnmanagedCallersOnly]
    static int Hear(nint data, SdlEvent* happening)
    {
        // SDL's pointer is valid only during this call, so the event is copied by value.
        heard.Enqueue(*happening);
        return 0;
    }
}
