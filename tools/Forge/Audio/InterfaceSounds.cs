/*
 * Lists the short clips for buttons, tabs, dialogs, refusals and ticks. They are mostly one or two
 * brief voices, kept quiet because they are heard often.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

static class InterfaceSounds
{
    /// <summary>
    /// The direction of pitch carries the meaning: Button and ButtonRetry rise, while Deny falls
    /// within both tones and from the first to the second.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("Button", -24, .1, s => s.Tone(0, .07, 620, 940, .8, decay: 3).Hiss(0, .012, 5000, 3000, .25)),
            Effect("ButtonRetry", -22, .3, s => s.Tone(0, .08, 520, 700, .7).Tone(.08, .16, 700, 1100, .7).Room(.15f)),
            Effect("Tab", -26, .1, s => s.Tone(0, .06, 480, 400, .8, decay: 3).Hiss(0, .02, 2400, 1800, .5)),
            Effect("DialogOpen", -25, .35, s =>
                s.Hiss(0, .18, 600, 2400, .4, attack: .08).Tone(.07, .16, 390, 780, .6, attack: .02).Room(.2f)
            ),
            Effect("Deny", -23, .32, s =>
                s.Tone(0, .1, 233, 220, .6, square: .4, decay: .8).Tone(.13, .16, 185, 170, .6, square: .4, decay: 1)
            ),
            Effect("Whoosh", -27, .36, s => s.Hiss(0, .34, 450, 2800, 1, attack: .16, decay: 1.6)),
            Effect("Tick", -30, .06, s => s.Tone(0, .04, 1320, 1250, .7, decay: 3)),
            Effect("SpinBeep", -27, .08, s => s.Tone(0, .05, 1046, 900, .7, square: .1, decay: 3).Hiss(0, .012, 3200, 2600, .6)),
        ];
}
