/*
 * Plays a short celebration that arrives, throws sparks, makes a sound and leaves by itself after
 * 1.7 seconds of real time. Calling Play while it is shown does nothing.
 */
namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>The ribbon, rays and sparks that celebrate a captured outpost.</summary>
sealed class MapOutpostVictory : View
{
    const float Seconds = 1.7f;

    Sparks sparks = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    Tween leaving;

    protected override Element Sketch() =>
        Stack(Rays(620), Ribbon("green", Icon("map/flag", 90), Heading("MAP_OUTPOST_CAPTURED")).Wide(860), sparks = Sparks());

    public void Play()
    {
        if (IsShown)
            return;
        this.Arrive();
        sparks.Throw();
        audioManager.PlaySound("MapOutpostWin");
        leaving = Tween.After(Seconds, () => this.Leave()).OnRealTime().TiedTo(Object);
    }

    protected override void OnDisable()
    {
        // Cancels the pending exit and clears IsShown, so that a later Play isn't turned away.
        leaving.Kill();
        IsShown = false;
    }
}
