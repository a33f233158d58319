/*
 * Paints each camera's world and then the main camera's interface, all through one painter and
 * batcher. DrawWorld collects a camera's draw list, paints the items before InterfaceStart and
 * runs the camera's passes. The interface comes from the list that DrawWorld collected for the
 * main camera, and is painted after all passes so that they don't change it.
 */
namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>
/// Draws a frame: first the cameras with a render target, then the cameras that draw on the screen, and last the interface.
/// </summary>
sealed class Compositor(IDrawingOutput output)
{
    readonly Painter painter = new(new Batcher(output));
    readonly List<Camera> cameras = [];

    public void Draw()
    {
        LineUpCameras();
        output.Select(null);
        output.Clear(Color.Black);
        foreach (var camera in cameras)
            DrawWorld(camera);
        output.Select(null);
        if (Camera.Main is { } main)
            Draw(main, main.DrawList.InterfaceStart..);
    }

    /// <summary>
    /// False sorts before true, so cameras with a target come first, and their pictures are ready
    /// for the others.
    /// </summary>
    static (bool, int) Turn(Camera camera) => (camera.Target is null, camera.Order);

    void LineUpCameras()
    {
        cameras.Clear();
        for (var i = 0; i < Camera.All.Count; i++)
        {
            var place = cameras.Count;
            // An insertion sort; the strict comparison keeps cameras of equal rank in the order of
            // Camera.All.
            while (place > 0 && Turn(cameras[place - 1]).CompareTo(Turn(Camera.All[i])) > 0)
                place--;
            cameras.Insert(place, Camera.All[i]);
        }
    }

    void DrawWorld(Camera camera)
    {
        camera.DrawList.Collect(camera);
        output.Select(camera.Target);
        // Without a background, a camera on the screen draws over what earlier cameras left there.
        if (camera.Background is not null || camera.Target is not null)
            output.Clear(camera.Background ?? default);
        Draw(camera, ..camera.DrawList.InterfaceStart);
        foreach (var pass in camera.Passes)
            output.Filter(pass);
    }

    void Draw(Camera camera, Range range)
    {
        painter.Lens = camera.Lens;
        // No cut has this index, so the first item sets the clip and mask.
        var cut = -1;
        foreach (ref readonly var item in camera.DrawList.Items[range])
        {
            if (item.Cut != cut)
                Confine(camera.DrawList.Cuts, cut = item.Cut);
            try
            {
                painter.Paint(item.Renderer, item.Opacity, item.PixelLength);
            }
            catch (Exception exception)
            {
                // The renderer would fail again in every frame.
                item.Renderer.IsEnabled = false;
                Log.Error($"{item.Renderer.Object.Name} can't be drawn and is switched off: {exception}");
            }
        }
        // Waiting quads must go out before the caller filters the picture or selects another
        // target.
        painter.Batcher.Flush();
    }

    /// <summary>
    /// Builds the mask from the innermost shape outwards. Two nested including masks are drawn at
    /// depths 0 and 1, and items are then tested against 2. An inverted mask adds no depth, since
    /// it only takes pixels away. The flush comes first because waiting quads still need the old
    /// mask.
    /// </summary>
    void Confine(ReadOnlySpan<DrawList.Cut> cuts, int index)
    {
        painter.Batcher.Flush();
        painter.Clip = cuts[index].Clip;
        if (cuts[index].Shape is not null)
            output.ClearMask();
        var depth = 0;
        for (var cut = cuts[index]; cut.Shape is { } shape; cut = cuts[cut.Outer])
        {
            painter.Batcher.Confine(painter.Lens.Frame, painter.Clip, cut.IsInverted ? MaskStep.Exclude : MaskStep.Include, depth);
            painter.PaintShape(shape, shape.PixelLength);
            depth += cut.IsInverted ? 0 : 1;
        }
        painter.Batcher.Confine(painter.Lens.Frame, painter.Clip, cuts[index].Shape is null ? MaskStep.None : MaskStep.Test, depth);
    }
}
