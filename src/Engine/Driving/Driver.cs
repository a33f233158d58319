namespace Tumbrix.Engine.Driving;

/// <summary>
/// Plays the game for tests and scripts: steps the frames and moves the finger. Things are named by their text on the screen, their
/// object's name or a path. Points count from the top left, except those of the <see cref="Pilot"/>.
/// </summary>
public sealed class Driver
{
    const float Patience = 5;
    const int StillFrames = 3;

    // After this many frames, a target is accepted even if it still moves.
    const int RestlessFrames = 60;

    /// <summary>
    /// Where <c>Autoplay</c> holds the finger in this frame, in screen pixels with y up. By default, the finger sweeps from side to side.
    /// </summary>
    public Func<Vector2> Pilot { get; set; } = () => new(Screen.Width * (0.5f + 0.4f * (float)Math.Sin(Time.RealNow * 1.3)), 400);

    /// <summary>Saves a picture under a name. If this is null, <see cref="Picture"/> does nothing.</summary>
    public Action<string>? Photographer { get; set; }

    public void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            App.WaitForRequests();
            App.Step();
        }
    }

    public void Wait(float seconds) => Step(Time.FramesIn(seconds));

    /// <summary>Waits until exactly one thing of that name can be tapped, then taps it. Scrolls to the thing if needed.</summary>
    public void Tap(string what) => Choose(Await(what, "to tap", Tappable));

    public void TapAt(Vector2 point) => Touch(Flipped(point));

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.3f)
    {
        int frames = Math.Max(1, Time.FramesIn(seconds));
        int frame = 0;
        Hold(frames + 1, () => Flipped(Vector2.Lerp(from, to, Math.Min(1, (float)frame++ / frames))));
    }

    /// <summary>Types into the field that is being edited, then presses enter.</summary>
    public void Type(string text)
    {
        foreach (char character in text + '\n')
            InputQueue.Type(character);
        Step();
    }

    /// <summary>Waits until exactly one thing of that name is there, and returns it.</summary>
    public SceneObject Expect(string what) => Await(what, "to see", Sight.Find);

    public bool Sees(string what) => Sight.Find(what).Count > 0;

    public void Until(string what, float seconds = 120) => Until(() => Sees(what), seconds, $"\"{what}\"");

    public void Until(Func<bool> condition, float seconds = 120, string what = "The condition")
    {
        for (int left = Time.FramesIn(seconds); !condition(); Step())
            if (left-- == 0)
                throw Failure($"{what} did not come within {Time.FramesIn(seconds) / 60} s.");
    }

    public void Gone(string what, float seconds = Patience) => Until(() => !Sees(what), seconds, $"The end of \"{what}\"");

    /// <summary>
    /// Holds the finger where the <see cref="Pilot"/> says, for a time or until something appears. Fails if that doesn't appear in time.
    /// </summary>
    public void Autoplay(float seconds, string? until = null)
    {
        // Looking through the whole scene is too slow to do in every frame.
        Hold(Time.FramesIn(seconds), Pilot, () => until is not null && Time.Frame % 6 == 0 && Sees(until));
        if (until is not null)
            Until(until, 0);
    }

    public void Autoplay(Func<bool> until, float seconds = 120, string what = "The condition")
    {
        Hold(Time.FramesIn(seconds), Pilot, until);
        if (!until())
            throw Failure($"{what} did not come within {Time.FramesIn(seconds) / 60} s.");
    }

    /// <summary>Taps buttons and drags at random, the same way for the same seed.</summary>
    public void Monkey(float seconds, int seed = 0)
    {
        var chance = new RandomStream(seed);
        Vector2 Anywhere() => new(chance.Range(0f, Screen.Width), chance.Range(0f, Screen.Height));
        for (double end = Time.RealNow + seconds; Time.RealNow < end; Step(chance.Range(1, 30)))
        {
            var buttons = Scene.All<Clickable>().Select(button => Sight.TapPoint(button.Object)).OfType<Vector2>().ToList();
            if (buttons.Count > 0 && chance.Unit() < 0.7f)
                Touch(buttons[chance.Range(0, buttons.Count)]);
            else
                Drag(Anywhere(), Anywhere(), chance.Range(0.05f, 1));
        }
    }

    /// <summary>Taps the named thing if it can be reached right now, and returns whether it could.</summary>
    public bool TryTap(string what)
    {
        if (Tappable(what) is not [.., var last])
            return false;
        Choose(last);
        return true;
    }

    public void Picture(string name) => Photographer?.Invoke(name);

    static Vector2 Flipped(Vector2 point) => new(point.X, Screen.Height - point.Y);

    static DriverException Failure(string message) => new($"{message} On the screen: {string.Join(" | ", Sight.Texts())}");

    static List<SceneObject> Tappable(string what)
    {
        var found = Sight.Find(what);
        if (found is [var only] && Sight.TapPoint(only) is null && only.BoxIfAny is { } box)
            only.Parent?.Above<ScrollView>()?.Reveal(box);
        return [.. found.Where(match => Sight.TapPoint(match) is not null).DistinctBy(match => Sight.Taker(Sight.TapPoint(match)!.Value))];
    }

    SceneObject Await(string what, string purpose, Func<string, List<SceneObject>> find)
    {
        var place = default(Vector2?);
        var still = 0;
        var present = 0;
        for (int frame = 0; ; frame++, Step())
        {
            var found = find(what);
            Vector2? now = found.Count == 1 ? Sight.Place(found[0]) : null;
            present = now is null ? 0 : present + 1;
            still = (now - place)?.Length() < 0.5f ? still + 1 : 0;
            place = now;
            if (still >= StillFrames || present >= RestlessFrames)
                return found[0];
            if (frame < Time.FramesIn(Patience) || found.Count == 1)
                continue;
            throw found.Count == 0
                ? Failure($"There is no \"{what}\" {purpose}.")
                : new DriverException($"\"{what}\" is there more than once: {string.Join(" and ", found)}");
        }
    }

    /// <summary>Taps something that was looked for, so this is never the second click of a double click.</summary>
    void Choose(SceneObject target)
    {
        DoubleClick.Forget();
        Touch(Sight.TapPoint(target)!.Value);
    }

    void Touch(Vector2 point) => Hold(2, () => point);

    void Hold(int frames, Func<Vector2> place, Func<bool>? isDone = null)
    {
        InputQueue.Press(place());
        Step();
        for (int frame = 1; frame < frames && isDone?.Invoke() != true; frame++)
        {
            InputQueue.Move(place());
            Step();
        }
        InputQueue.Release(Input.Position);
        Step();
    }
}
