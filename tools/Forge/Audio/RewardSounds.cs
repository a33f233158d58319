/*
 * Describes the reward sounds as chains of Synth calls, from a single coin to the fanfare of a won
 * level. Short bells and glides serve the frequent pick-ups, while horn chords with a drum or
 * glitter mark the larger events. Times within a chain count from the start of the sound, not from
 * the previous call, so moving one voice leaves the others where they are. Room comes last in the
 * chains that use it, because it only echoes what has been mixed before it.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of pick-ups, rewards and the ends of levels. Most are in C major, so that they go well together.</summary>
static class RewardSounds
{
    /// <summary>
    /// Some glides are tuned to the bells that follow. In ChargeBar, the tone climbs to 1046 Hz,
    /// the pitch of note 84, which the bells strike at .28 just before the tone ends. In
    /// PowerUpCollected, it climbs two octaves to 1320 Hz, close to note 88, where the run begins.
    /// RankUp steps through the chords of F, G and C, and its drum falls on the last one at .6.
    /// Change such times and pitches together.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("Coin", -25, .42, s => s.Bell(0, .1, 88, .6).Bell(.055, .34, 93, .9).Room(.15f)),
            Effect("CoinBounce", -33, .14, s => s.Bell(0, .11, 100, .7).Bell(0, .06, 105, .35)),
            Effect("Diamond", -22, .7, s => s.Run(0, .05, .45, .5, 91, 96, 100).Room(.3f)),
            Effect("Star", -22, .7, s => s.Run(0, .06, .45, .5, 79, 84, 91).Glitter(.15, .2, 3, .1).Room(.25f)),
            Effect("PowerUpEnters", -23, .9, s =>
                s.Run(0, .08, .4, .4, 76, 81, 79, 84).Hiss(0, .6, 2000, 6000, .12, attack: .25).Room(.35f)
            ),
            Effect("PowerUpAppears", -21, .7, s => s.Tone(0, .14, 400, 1200, .7).Run(.1, .05, .4, .35, 84, 88, 91).Room(.3f)),
            Effect("PowerUpCollected", -19, .8, s =>
                s.Tone(0, .32, 330, 1320, .4, square: .2, decay: .8, vibrato: .02).Run(.22, .06, .45, .5, 88, 96).Room(.25f)
            ),
            Effect("PowerUpActivatedCoin", -19, 1.1, s => s.Run(0, .06, .3, .4, 84, 88, 91, 96).Glitter(.15, .6, 14, .25).Room(.25f)),
            Effect("PowerUpActivatedFreeze", -19, 1.4, s =>
                s.Hiss(0, 1.1, 6500, 900, .5, attack: .08).Run(0, .09, .7, .3, 100, 95, 91, 88, 83).Crackle(.1, .6, 14, .15).Room(.45f)
            ),
            Effect("PowerUpEndsFreeze", -22, .8, s =>
                s.Crackle(0, .2, 8, .5).Tone(.1, .45, 200, 800, .4, attack: .2, decay: 1).Run(.25, .07, .3, .25, 83, 88, 95).Room(.25f)
            ),
            Effect("PowerUpActivatedGhost", -20, 1.2, s =>
                s.Tone(0, .5, 300, 700, .4, attack: .15, decay: 1)
                    .Tone(.3, .6, 700, 420, .4, attack: .15, decay: 1)
                    .Hiss(0, .9, 900, 3000, .2, attack: .3)
                    .Room(.5f)
            ),
            Effect("PowerUpEndsGhost", -22, .8, s =>
                s.Tone(0, .4, 620, 220, .4, attack: .05, decay: 1).Run(.3, .08, .25, .25, 72, 67).Room(.25f)
            ),
            Effect("ChargeBar", -20, .9, s =>
                s.Tone(0, .3, 260, 1046, .4, square: .3, attack: .2, decay: .3).Bell(.28, .55, 84, .6).Bell(.28, .55, 91, .4).Room(.3f)
            ),
            Effect("Reward", -19, 1, s => s.Run(0, .07, .6, .5, 79, 84, 88, 91).Glitter(.25, .35, 5, .12).Room(.3f)),
            Effect("Purchase", -19, 1, s =>
                s.Crackle(0, .1, 4, .6).Bell(.12, .8, 91, .5).Bell(.12, .8, 96, .5).Glitter(.2, .3, 6, .15).Room(.25f)
            ),
            Effect("Upgrade", -20, .6, s => s.Tone(0, .18, 300, 800, .35, square: .15).Run(.02, .055, .32, .5, 76, 79, 84).Room(.2f)),
            Effect("Unlock", -18, 1.4, s =>
                s.Hiss(0, .03, 2500, 1800, 1).Tone(.09, .07, 420, 200, .7).Run(.2, .08, .8, .45, 72, 79, 84, 88, 91).Room(.35f)
            ),
            Effect("NewRecord", -17, 1.5, s =>
                s.Horn(0, .11, .5, 79).Horn(.13, .11, .5, 79).Horn(.26, .8, .8, 76, 79, 84).Glitter(.3, .7, 9, .14).Room(.35f)
            ),
            Effect("RankUp", -16, 2.2, s =>
                s.Horn(0, .28, .7, 60, 65, 69)
                    .Horn(.3, .28, .7, 62, 67, 71)
                    .Horn(.6, 1.2, .9, 64, 67, 72, 76)
                    .Drum(.6, .7)
                    .Glitter(.6, 1, 12, .14)
                    .Room(.4f)
            ),
            Effect("GameWin", -15, 2.3, Fanfare),
            Effect("GameLose", -18, 1.8, s =>
                s.Horn(0, .3, .5, 67)
                    .Horn(.32, .3, .5, 63)
                    .Horn(.64, .9, .6, 48, 60)
                    .Tone(.64, 1, 262, 175, .35, decay: 1.2, vibrato: .02)
                    .Room(.3f)
            ),
        ];

    /// <summary>
    /// The bells of the run shadow the opening horns one octave higher: they start at 0, .13, .26
    /// and .39 with notes 79, 84, 88 and 91, over horn tops of 67, 72, 76 and 79. The drum lands
    /// with the final chord at .78, and the glitter follows at .8. A new tempo means changing the
    /// run's step and the horn times together.
    /// </summary>
    static Synth Fanfare(Synth synth) =>
        synth
            .Horn(0, .12, .45, 67)
            .Horn(.13, .12, .45, 72)
            .Horn(.26, .12, .45, 76)
            .Horn(.39, .22, .6, 72, 79)
            .Horn(.65, .12, .45, 76)
            .Horn(.78, 1.1, 1, 60, 76, 79, 84)
            .Run(0, .13, .5, .25, 79, 84, 88, 91)
            .Drum(.78, .6)
            .Glitter(.8, 1, 12, .13)
            .Room(.35f);
}
