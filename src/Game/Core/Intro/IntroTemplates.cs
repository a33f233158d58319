/*
 * Builds the opening scene in code: one root object carries the player, the camera and character
 * handlers and the timeline, and a child holds the texts. The clips move the character, the speech
 * and the camera by writing to the handlers and the view. Two timeline events call back into the
 * player, one to pause for a tap and one to report the end.
 */
namespace Tumbrix.Core.Intro;

/// <summary>The opening scene: the character hops in, asks for help, and jumps for joy while the camera zooms out.</summary>
[Templates]
static class IntroTemplates
{
    public const string CutSceneAddress = "Intro/CutScene";

    const float HopSeconds = 0.36f;
    const int Hops = 3;
    const float ArrivesAt = Hops * HopSeconds;
    /// <summary>
    /// The hops end at 3 * 0.36 = 1.08 s, so the pause comes at 1.43 s and the scene ends at 2.33
    /// s.
    /// </summary>
    const float WaitsAt = ArrivesAt + 0.35f;
    const float ZoomSeconds = 0.9f;

    [Address(CutSceneAddress)]
    public static InitialIntroCutScenePlayer CutScene(SceneObject root)
    {
        var player = root.Add<InitialIntroCutScenePlayer>(it => it.MaxWaitDurationSeconds = 3);
        var camera = player.CameraHandler = root.Add<InitialIntroCameraFitUpdater>(it =>
        {
            it.IntroCameraSize = 3.2f;
            it.IntroCameraPosY = 1.2f;
        });
        var character = player.CharacterHandler = root.Add<CharacterHandler>();
        var speech = Views.Make<IntroSpeechView>(root.Child("Speech").Add<Canvas>().Transform).Hidden();

        // Cheer, zoom and the speech's exit all begin at WaitsAt, where the timeline pauses, so
        // they run only after it resumes.
        var timeline = player.Timeline = root.Add<Timeline>()
            .Add("Character", Entrance(character))
            .Add("Character", Cheer(character), at: WaitsAt)
            .Add("Speech", Speech(speech, character), at: ArrivesAt)
            .Add("Camera", new AnimationClip().Track(camera.ZoomOut, (0, 0), (ZoomSeconds, 1, Ease.InOutCubic)), at: WaitsAt)
            .Event(WaitsAt, nameof(player.PauseUntilClick))
            .Event(WaitsAt + ZoomSeconds, nameof(player.OnIntroFinished));
        timeline.On(nameof(player.PauseUntilClick), player.PauseUntilClick);
        timeline.On(nameof(player.OnIntroFinished), player.OnIntroFinished);
        return player;
    }

    /// <summary>
    /// The hop count runs from 0 to 3, and the sine's absolute value is 0 at each whole number: at
    /// 0.18 s the count is 0.5 and the height 0.45.
    /// </summary>
    static AnimationClip Entrance(CharacterHandler character) =>
        new AnimationClip()
            .Track(x => character.X = x, (0, -2.6f), (ArrivesAt, 0, Ease.Linear))
            .Track(hops => character.Height = 0.45f * MathF.Abs(MathF.Sin(hops * MathF.PI)), (0, 0), (ArrivesAt, Hops, Ease.Linear))
            .Track(lean => character.Lean = lean, (0, -10), (ArrivesAt - 0.1f, -10), (ArrivesAt + 0.1f, 6), (WaitsAt, 0));

    static AnimationClip Cheer(CharacterHandler character) =>
        new AnimationClip().Track(y => character.Height = y, (0, 0), (0.3f, 1.1f, Ease.OutQuad), (0.6f, 0, Ease.InQuad));

    static AnimationClip Speech(IntroSpeechView speech, CharacterHandler character)
    {
        // Times in a clip count from the clip's own start, so WaitsAt becomes 0.35 s here.
        const float Read = WaitsAt - ArrivesAt;
        const float Gone = Read + Motions.LeaveSeconds;
        return new AnimationClip()
            .Show(speech.Object, from: 0, until: Gone)
            .Scale(speech.Bubble, (0, 0), (Motions.ArriveSeconds, 1, Ease.OutBack), (Read, 1), (Gone, 0))
            .Fade(speech.Prompt, (0, 0), (Read, 1), (Gone, 0))
            .Track(talks => character.IsIntroIdleAnim = talks > 0, (0, 0), (Read, 1), (Gone, 0));
    }
}
