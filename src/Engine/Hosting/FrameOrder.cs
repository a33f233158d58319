/*
 * Run takes one frame from input through fixed steps, updates and layout to drawing, and each
 * stage sees what the earlier ones left behind. App.Step calls it without a picture. Reset empties
 * the modules' shared state and is called by App.Reset before the OnReset listeners.
 */
namespace Tumbrix.Engine.Hosting;

/// <summary>Decides the order in which the engine's modules run in a frame and are reset.</summary>
static class FrameOrder
{
    public static void Run(float seconds, Action? draw)
    {
        Awaits.Install();
        Time.BeginFrame(seconds);
        InputQueue.Step();

        while (Time.NextFixedStep())
        {
            Updates.RunFixedUpdate();
            Physics.Step();
        }
        Body.GlideAll();

        Updates.RunUpdate();
        Routines.Run(atEndOfFrame: false);
        Awaits.Run(atEndOfFrame: false);

        Tweens.Step();
        ClipPlayer.StepAll();

        Updates.RunLateUpdate();
        Tweens.LateStep();
        Sound.Step();

        Canvas.FollowCamera();
        Layout.Step();

        // With no draw action, the end-of-frame routines and awaits below still run.
        draw?.Invoke();

        Routines.Run(atEndOfFrame: true);
        Awaits.Run(atEndOfFrame: true);
    }

    public static void Reset()
    {
        Scene.Reset();
        Assets.Reset();

        Material.Reset();
        Decoding.MayWait = true;
        Fonts.Language = "";
        Text.DefaultIcons = [];

        Routines.Reset();
        Awaits.Reset();

        Tweens.Reset();
        Physics.Reset();
        Sound.Reset();

        Time.Reset();
        Clock.Reset();

        InputQueue.Reset();
        Layout.Reset();

        Rng.Seed(0);
        // Forgets the texts that ErrorOnce has logged, so the next game reports them again.
        Log.Reset();
    }
}
