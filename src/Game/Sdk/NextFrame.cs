namespace Tumbrix.Sdk;

/// <summary>Keeps an answer out of the call that asked for it.</summary>
static class NextFrame
{
    public static void Run(Action answer) => App.Start(Steps(answer));

    static IEnumerator<Wait> Steps(Action answer)
    {
        yield return Wait.Frame;
        answer();
    }
}
