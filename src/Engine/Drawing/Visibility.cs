/*
 * Keeps one watch per renderer and compares its visibility with the last known state on each
 * Update. Of does the actual test against the cameras, and a watch raises Appeared or Vanished
 * when the answer changes.
 */
namespace Tumbrix.Engine.Drawing;

/// <summary>Tells who is in a camera's view, and tells the renderers that listen when that changes.</summary>
static class Visibility
{
    static readonly List<Watch> watches = [];
    static readonly Dictionary<Renderer, Watch> byRenderer = [];

    public static bool Of(Renderer renderer)
    {
        if (!renderer.IsOn)
            return false;
        for (var i = 0; i < Camera.All.Count; i++)
        {
            var camera = Camera.All[i];
            var lens = camera.Lens;
            if (camera.Sees(renderer.Object.Layer) && renderer.Outline(lens.Place(renderer.Space)).Overlaps(lens.Frame))
                return true;
        }
        return false;
    }

    public static Watch WatchOf(Renderer renderer)
    {
        if (!byRenderer.TryGetValue(renderer, out var watch))
            watches.Add(byRenderer[renderer] = watch = new Watch(renderer));
        return watch;
    }

    public static void Update()
    {
        // Counting by index lets a handler add a watch during the loop, which would break a
        // foreach.
        for (var i = 0; i < watches.Count; i++)
            watches[i].Check();
        // Forgets dead renderers in both collections. Check skips them, so their end doesn't raise
        // Vanished.
        watches.RemoveAll(watch => !watch.Renderer.IsAlive() && byRenderer.Remove(watch.Renderer));
    }

    public static void Reset()
    {
        watches.Clear();
        byRenderer.Clear();
    }

    internal sealed class Watch(Renderer renderer)
    {
        /// <summary>
        /// Starts as false, so a renderer already in view raises Appeared at the first check.
        /// </summary>
        bool wasVisible;

        public event Action? Appeared;
        public event Action? Vanished;

        public Renderer Renderer => renderer;

        public void Check()
        {
            if (!renderer.IsAlive() || Of(renderer) == wasVisible)
                return;
            wasVisible = !wasVisible;
            Guard.Raise(wasVisible ? Appeared : Vanished);
        }
    }
}
