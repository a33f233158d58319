/*
 * Sets up a camera and a canvas on the empty engine and turns pointer actions into queued input
 * followed by a frame. Press, MoveTo and Release each cost one frame and Tap two, so a test can
 * look at the state in between.
 */
namespace Tumbrix.Engine.Tests.Interface;

/// <summary>Provides a camera and a canvas, with short methods that add boxes and simulate touches.</summary>
public abstract class CanvasTest : EngineTest
{
    protected static readonly Vector2 Middle = new(540, 960);

    protected CanvasTest()
    {
        Camera = new SceneObject("Camera").Add<Camera>();
        Root = new SceneObject("Canvas").Add<Canvas>().Object.Box;
    }

    protected Camera Camera { get; }
    protected Box Root { get; }

    protected static Box Add(Box parent, float width = 100, float height = 100, string name = "Box")
    {
        var box = parent.Object.Child(name).Box;
        box.Size = new(width, height);
        return box;
    }

    protected static void Press(Vector2 at)
    {
        InputQueue.Press(at);
        Step();
    }

    protected static void MoveTo(Vector2 to)
    {
        InputQueue.Move(to);
        Step();
    }

    protected static void Release()
    {
        // Lets go wherever the pointer was last, so a drag ends at its last MoveTo.
        InputQueue.Release(Input.Position);
        Step();
    }

    protected static void Tap(Vector2 at)
    {
        Press(at);
        Release();
    }

    protected static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.05f, $"Expected {expected}, got {actual}");
}
