/*
 * Draws a curve as a line with a knob on each key, and edits it with the pointer. A press stores
 * the index of the grabbed or added key in held, which the drag and its end then rely on. Each
 * edit changes a copy of the keys, smooths a new curve from it and assigns that to Curve, whose
 * setter redraws everything.
 */
namespace Tumbrix.Director.DesignAids;

/// <summary>Edits a curve: press to grab or add a key, and drag to move it. Dropping an inner key far above or below deletes it.</summary>
sealed class CurveEditor : View
{
    const int Segments = 60;
    const float Reach = 0.05f;
    const float SmallestStep = 0.01f;
    const float DroppedBeyond = 0.3f;

    static readonly Vector2 PlotSize = new(800, 320);

    Element plot = null!;
    Line line = null!;
    Repeat<Handle> handles = null!;
    int held;

    /// <summary>A new curve keeps its slopes until the first edit, which smooths the curve.</summary>
    public Curve Curve
    {
        get;
        set
        {
            field = value;
            // Needs the line and handles that Sketch makes. The initial value bypasses this
            // setter, so nothing is drawn too early.
            Draw();
        }
    } = new();

    List<(float Time, float Value)> Points => [.. Curve.Keys.Select(key => (key.Time, key.Value))];
    /// <summary>
    /// The inverse of PlaceOf: the plot's middle gives (0.5, 0.5), and positions outside the plot
    /// fall below 0 or above 1.
    /// </summary>
    Vector2 Pointer => plot.Box.FromScreen(Input.Position) / PlotSize + new Vector2(0.5f);
    bool HoldsAnEnd => held == 0 || held == Curve.Keys.Length - 1;

    protected override Element Sketch()
    {
        var well = DarkWell(plot = Stack(Stack().Free().Also(AddLine), handles = Repeat<Handle>().Free()).Sized(PlotSize.X, PlotSize.Y));
        return well.Pad(36).Solid();
    }

    protected override void OnPress()
    {
        var points = Points;
        float time = Math.Clamp(Pointer.X, 0, 1);
        // Only the time counts, so a press far above or below a key still grabs it.
        held = points.FindIndex(point => MathF.Abs(point.Time - time) <= Reach);
        if (held >= 0)
            return;
        // The number of earlier keys is the index that keeps the list in order of time.
        held = points.Count(point => point.Time < time);
        points.Insert(held, (time, Math.Clamp(Pointer.Y, 0, 1)));
        Curve = Curve.Smooth([.. points]);
    }

    protected override void OnDrag(Vector2 by)
    {
        var points = Points;
        // End keys keep their time. An inner key stays between its neighbours: with these at 0.2
        // and 0.5, it can move from 0.21 to 0.49.
        float time = HoldsAnEnd
            ? points[held].Time
            : Math.Min(Math.Max(Pointer.X, points[held - 1].Time + SmallestStep), points[held + 1].Time - SmallestStep);
        points[held] = (time, Math.Clamp(Pointer.Y, 0, 1));
        Curve = Curve.Smooth([.. points]);
    }

    protected override void OnDragEnd()
    {
        // Tests the raw pointer, because the key's own value was clamped to 0 to 1 during the
        // drag.
        if (!HoldsAnEnd && Pointer.Y is < -DroppedBeyond or > 1 + DroppedBeyond)
            Curve = Curve.Smooth([.. Points.Where((_, index) => index != held)]);
    }

    static Vector2 PlaceOf(float time, float value) => (new Vector2(time, value) - new Vector2(0.5f)) * PlotSize;

    void AddLine(Element holder) =>
        line = holder.Object.Add<Line>(it =>
        {
            it.Width = 8;
            it.Color = Yellow;
        });

    void Draw()
    {
        var times = Enumerable.Range(0, Segments + 1).Select(step => step / (float)Segments);
        line.Points = [.. times.Select(time => new Vector3(PlaceOf(time, Curve.At(time)), 0))];
        handles.Fill(Curve.Keys, (handle, key) => handle.Free().Box.HangAt(Anchor.Center, PlaceOf(key.Time, key.Value)));
    }

    sealed class Handle : View
    {
        protected override Element Sketch() => Icon("ui/knob", 44);
    }
}
