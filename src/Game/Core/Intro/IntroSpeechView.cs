namespace Tumbrix.Core.Intro;

/// <summary>The opening scene's texts: the speech bubble above the character's head, and the prompt to tap.</summary>
sealed class IntroSpeechView : View
{
    public Bubble Bubble { get; private set; } = null!;
    public Label Prompt { get; private set; } = null!;

    public override bool IsFullScreen => true;

    protected override Element Sketch() =>
        Stack(
            Bubble = Bubble(Heading("INTRO_GREETING"), Strong("INTRO_PLEA")).Pad(48, 36).Wide(900).Pin(Anchor.Bottom, y: 1130),
            Prompt = Strong("TAP_TO_CONTINUE").Wide(1000).Pin(Anchor.Bottom, y: 200)
        );
}
