using Tumbrix.Ui.LevelFlow.Victory;

namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>Knows the controls, prizes and texts on the screen, which an <see cref="Adornment"/> should not cover.</summary>
public sealed class FreeRoom
{
    /// <summary>Things with a larger area than this, in square units, count as background.</summary>
    const float LargestControl = 260_000;

    /// <summary>Things have round corners, so their boxes can overlap by this much before the things themselves touch.</summary>
    const float Corner = 14;

    /// <summary>How far the outline of a title extends beyond its box.</summary>
    const float Outline = 6;
    const float Step = 5;

    readonly List<(SceneObject Thing, Rect Place)> taken = Places(
        Clickable
            .InReach.Select(button => button.Object)
            .Concat(Scene.All<View>().Where(view => view is IPrize).Select(view => view.Object))
    );
    readonly List<(SceneObject Thing, Rect Place)> words = Places(
        Scene.All<Text>().Where(text => text.IsOn && text.Shown != "" && text.Object.BoxIfAny is not null).Select(text => text.Object)
    );

    /// <summary>Whether a victory is being celebrated. Hints and popups that nobody asked for wait until the celebration is over.</summary>
    public static bool IsCelebrating => VictoryBanner.Shown.Exists(banner => IsInSight(banner.Object));

    /// <summary>Names the adornments that cover a control or a prize, for tools that check the screen.</summary>
    public static IEnumerable<string> Faults()
    {
        var room = new FreeRoom();
        foreach (var adornment in Scene.All<Adornment>().Where(it => IsInSight(it.Object)))
            if (room.taken.Find(it => IsBehind(it, adornment.Object)).Thing is { } thing)
                yield return $"{adornment.Object.Parent?.Name} covers {thing.Name}";
    }

    /// <summary>
    /// The name of the control or prize that covers the middle of the counter, where flying rewards land. Null if nothing covers it. This
    /// is for tools that check the screen.
    /// </summary>
    public static string? FaultOfFlight(SceneObject counter)
    {
        var end = counter.Box.ScreenRect.Center;
        var room = new FreeRoom();
        return room
            .taken.Find(it =>
                it.Place.Contains(end) && !counter.Transform.IsBelow(it.Thing.Transform) && LayerOf(it.Thing) >= LayerOf(counter)
            )
            .Thing?.Name;
    }

    /// <summary>Whether a popup with an opaque background is in front of the object.</summary>
    public static bool IsWalledOff(SceneObject thing) =>
        Scene
            .All<UIScreenBase>()
            .Any(screen => screen is { ScreenType: ScreenType.Popup, BackgroundColor.A: 1 } && LayerOf(screen.Object) > LayerOf(thing));

    static List<(SceneObject Thing, Rect Place)> Titles() =>
        [
            .. Places(Scene.All<Label>().Where(label => label.IsTitle && label.Text != "").Select(label => label.Object), Outline)
                .Where(it => Screen.Rect.Contains(it.Place.Center) && IsInFront(it.Thing)),
        ];

    static List<(SceneObject Thing, Rect Place)> Places(IEnumerable<SceneObject> things, float margin = -Corner) =>
        [
            .. things
                .Where(it => it.Above<Adornment>() is null && IsInSight(it))
                .Select(it => (Thing: it, Place: it.Box.ScreenRect.Grown(margin)))
                .Where(it => !it.Place.IsEmpty && it.Place.Width * it.Place.Height < LargestControl),
        ];

    static bool IsInSight(SceneObject thing) => thing.IsActiveInTree && CanvasGroup.Over(thing).Alpha > 0;

    /// <summary>Whether no other screen covers the middle of the object.</summary>
    static bool IsInFront(SceneObject thing) =>
        HitTest.At(thing.Box.ScreenRect.Center)?.Above<UIScreenBase>() is not { } front || front == thing.Above<UIScreenBase>();

    static bool IsBehind((SceneObject Thing, Rect Place) taken, SceneObject adornment) =>
        !taken.Place.Intersection(adornment.Box.ScreenRect).IsEmpty && LayerOf(taken.Thing) <= LayerOf(adornment);

    /// <summary>The index of the screen layer that holds the object. A layer with a higher index is in front.</summary>
    static int LayerOf(SceneObject thing) => thing.Parent is { Parent: not null } parent ? LayerOf(parent) : thing.Transform.SiblingIndex;

    static float Covered(List<(SceneObject Thing, Rect Place)> things, Rect by) =>
        things.Select(it => it.Place).Where(by.Overlaps).Select(by.Intersection).Sum(part => part.Width * part.Height);

    /// <summary>The rectangle of the control, prize or text at a point of the screen; null if there is none.</summary>
    public Rect? PlaceAt(Vector2 point) =>
        taken.Concat(words).Where(it => it.Place.Contains(point)).Select(it => (Rect?)it.Place).FirstOrDefault();

    /// <summary>Returns how much area of controls and prizes a place would cover, and how much area of texts.</summary>
    public (float Taken, float Words) CoveredBy(Rect place) => (Covered(taken, place), Covered(words, place));

    /// <summary>
    /// Returns <paramref name="wish"/>, or the place above or below it that covers the least. If several places are equally good, the
    /// nearest is returned.
    /// </summary>
    /// <param name="sparesWords">Whether to avoid all texts, or only the titles that no other screen covers.</param>
    public Rect Nearest(Rect wish, float lowest, float highest, bool sparesWords = false)
    {
        var spared = sparesWords ? words : Titles();
        return Enumerable
            .Range(0, Math.Max(0, (int)((highest - lowest) / Step)))
            .Select(step => wish with { Y = lowest + step * Step })
            .Append(wish)
            .MinBy(place => (Covered(taken, place), Covered(spared, place), MathF.Abs(place.Y - wish.Y)));
    }
}
