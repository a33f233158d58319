namespace Tumbrix.Sdk;

/// <summary>Answers in the next frame, so that no answer comes inside the call that asked for it.</summary>
static class NextFrame
{
    public static void Run(Action answer) => App.Start(Steps(answer));

    static IEnumerator<Wait> Steps(Action answer)
    {
        yield return Wait.Frame;
        answer();
    }
}
