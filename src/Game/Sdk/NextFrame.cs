namespace Tumbrix.Sdk;

/// <summary>Runs a callback in the next frame, so that the caller can return first.</summary>
static class NextFrame
{
    public static void Run(Action answer) => App.Start(Steps(answer));

    static IEnumerator<Wait> Steps(Action answer)
    {
        yield return Wait.Frame;
        answer();
    }
}
