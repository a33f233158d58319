namespace Tumbrix.Sdk;

/// <summary>Runs routines that outlive their caller's screens and objects.</summary>
[Unused("routines start on a component")]
static class TamsekKeltoBehaviour
{
    public static Routine InvokeCoroutine(IEnumerator<Wait> steps) => App.Start(steps);

    public static void KillCoroutine(Routine? routine) => App.Stop(routine);
}
