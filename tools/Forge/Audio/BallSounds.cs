/*
 * Lists the clips for balls and bosses as recipes of synthesizer voices. Effect wraps a recipe
 * that runs when the clip is recorded, and Clip.Write then brings the result to the listed
 * loudness. Pop and Bounce let numbered variants share one recipe, with lower pitch and longer
 * sound for larger balls.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>What balls and bosses sound like: the bigger, the deeper.</summary>
static class BallSounds
{
    /// <summary>
    /// Voices must fit the clip's seconds: the last horn of Danger ends at .84 + .3 = 1.14 of 1.2.
    /// Burning fills the 3 seconds that Loop records and does not decay, so the kept part stays
    /// even.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("BallAppears", -28, .4, s =>
                s.Tone(0, .3, 220, 520, .6, attack: .08, decay: 1.4).Hiss(0, .35, 500, 1800, .4, attack: .14)
            ),
            Effect("BallHit", -30, .06, s => s.Tone(0, .05, 2000, 1400, .8).Hiss(0, .015, 5000, 3500, .6)),
            Effect("BallPop1", -21, .3, s => Pop(s, 620, .12)),
            Effect("BallPop2", -20, .4, s => Pop(s, 470, .2)),
            Effect("BallPop3", -18.5, .5, s => Pop(s, 350, .3)),
            Effect("BallPop4", -17, .7, s => Pop(s, 260, .45).Crackle(.08, .3, 7, .15)),
            Effect("Bounce1", -29, .16, s => Bounce(s, 380, .12)),
            Effect("Bounce2", -27, .2, s => Bounce(s, 290, .16)),
            Effect("Bounce3", -25, .28, s => Bounce(s, 220, .22)),
            Effect("Bounce4", -22, .42, s => Bounce(s, 165, .3).Rumble(0, .38, 700, 120, 1.2)),
            Effect("PowerUpBallHit", -28, .2, s => s.Bell(0, .18, 84, .6).Tone(0, .05, 700, 400, .4)),
            Effect("BossHit1", -29, .12, s => s.Tone(0, .09, 300, 150, .8, square: .3).Hiss(0, .04, 2200, 900, .5)),
            Effect("BossCharge", -15, 2.4, Growl),
            Effect("Danger", -19, 1.2, s =>
                s.Horn(0, .26, .6, 69).Horn(.28, .26, .6, 63).Horn(.56, .26, .6, 69).Horn(.84, .3, .6, 63).Room(.2f)
            ),
            Effect("ShardHit", -27, .25, s => s.Hiss(0, .05, 6000, 4000, .5).Bell(0, .14, 98, .4).Bell(.03, .18, 103, .3)),
            Loop("Burning", -29, s => s.Rumble(0, 3, 500, 500, 1, decay: 0).Crackle(0, 3, 50, .25)),
        ];

    /// <summary>
    /// The weight sets both length and strength. At .3 the first tone lasts .13, the rumble .2, and
    /// the low tone .3 with strength .7.
    /// </summary>
    static Synth Pop(Synth synth, double pitch, double weight) =>
        synth
            .Tone(0, .07 + weight / 5, pitch, pitch * 2.6, .8, decay: 1.6)
            .Rumble(0, .05 + weight / 2, 6500, 700, .7)
            .Tone(.01, weight, pitch / 2, pitch / 5, .4 + weight)
            .Room(.25f);

    /// <summary>
    /// A falling tone for the impact overlaps a rising one for the rebound. The latter ends at .02
    /// + length, so the clip must be longer than that.
    /// </summary>
    static Synth Bounce(Synth synth, double pitch, double length) =>
        synth
            .Tone(0, length / 2, pitch, pitch / 2, 1, square: .05)
            .Tone(.02, length, pitch * .7, pitch * 1.25, .4, attack: .02)
            .Rumble(0, .03, 1800, 600, .4);

    static Synth Growl(Synth synth) =>
        synth.Horn(0, 2.1, .6, 36, 48, 54).Hiss(0, 2, 400, 2000, .4, attack: .6, decay: 1).Drum(0, 1).Drum(.75, 1).Drum(1.5, 1.1).Room(.4f);
}
