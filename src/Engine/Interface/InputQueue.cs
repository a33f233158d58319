namespace Tumbrix.Engine.Interface;

/// <summary>Stores the input of the window or the driver until a frame handles it. Points are in screen pixels, with y upwards.</summary>
public static class InputQueue
{
    const float InchesPerNotch = 0.25f;

    static readonly Queue<Entry> entries = [];

    enum Kind
    {
        Move,
        Press,
        Release,
        Cancel,
        Wheel,
        Type,
    }

    internal static Gesture? Gesture { get; private set; }

    public static void Move(Vector2 to) => entries.Enqueue(new(Kind.Move, to));

    public static void Press(Vector2 at) => entries.Enqueue(new(Kind.Press, at));

    public static void Release(Vector2 at) => entries.Enqueue(new(Kind.Release, at));

    /// <summary>Releases the finger without a click.</summary>
    public static void Cancel() => entries.Enqueue(new(Kind.Cancel));

    /// <summary>Over a list, positive notches scroll towards its start. Elsewhere they act like two fingers that move apart.</summary>
    public static void Wheel(float notches) => entries.Enqueue(new(Kind.Wheel, Notches: notches));

    /// <summary>Types a character. Backspace, Enter and Escape are passed as control characters.</summary>
    public static void Type(char character) => entries.Enqueue(new(Kind.Type, Character: character));

    internal static void Step()
    {
        Input.WentDown = Input.WentUp = false;
        Input.Pinch = Input.Notches = 0;
        if (Input.IsHeld)
            Gesture?.DropWhatHasGone();
        else
            Gesture = null;

        // Takes at most one press or release in a frame, so that even the quickest tap is seen as held.
        while (!Input.WentDown && !Input.WentUp && entries.TryDequeue(out var entry))
            Apply(entry);
    }

    internal static void Reset()
    {
        entries.Clear();
        Gesture = null;
        Input.IsHeld = Input.WentDown = Input.WentUp = false;
        Input.Position = default;
        Input.Pinch = Input.Notches = 0;
    }

    static void Apply(Entry entry)
    {
        if (entry.Kind is Kind.Move or Kind.Press or Kind.Release && entry.Point != Input.Position)
        {
            Input.Position = entry.Point;
            Gesture?.MoveTo(entry.Point);
        }

        switch (entry.Kind)
        {
            case Kind.Press when !Input.IsHeld:
                Input.IsHeld = Input.WentDown = true;
                Gesture = new Gesture(entry.Point);
                Gesture.Begin();
                break;
            case Kind.Release or Kind.Cancel when Input.IsHeld:
                Input.IsHeld = false;
                Input.WentUp = true;
                Gesture?.End(mayClick: entry.Kind == Kind.Release);
                break;
            case Kind.Wheel:
                Turn(entry.Notches);
                break;
            case Kind.Type when entry.Character == TextInput.Escape && TextInput.Focus is null:
                Clickable.Escape();
                break;
            case Kind.Type:
                TextInput.Focus?.Type(entry.Character);
                break;
        }
    }

    static void Turn(float notches)
    {
        float pixels = notches * InchesPerNotch * Screen.Dpi;
        if (HitTest.FrontBox(Input.Position)?.Object.Above<ScrollView>() is not { IsEnabled: true } list)
        {
            Input.Notches += notches;
            Input.Pinch += pixels;
        }
        else if (CanvasGroup.Over(list.Object).IsInteractable)
            list.Glide(-pixels);
    }

    readonly record struct Entry(Kind Kind, Vector2 Point = default, float Notches = 0, char Character = default);
}
