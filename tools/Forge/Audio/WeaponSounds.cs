/*
 * Defines each weapon and gadget sound as a recipe: a name, a loudness, for one-shot effects a
 * length in seconds, and a function that layers tones and noise onto a synth. All gathers the
 * recipes into one list, Heavier turns one shot into two further clips, and Blast and Hum hold the
 * layers that several recipes share. The class keeps no state. The functions are handed to Effect
 * and Loop rather than called here, and every helper returns the synth so that a recipe can chain
 * more layers onto it.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>Shots, blasts and the hum of gadgets.</summary>
static class WeaponSounds
{
    /// <summary>
    /// A shot with tiers is written twice, once as the plain effect and once inside Heavier, so a
    /// change to its sound has to be made in both places. The loudness climbs by one per step: Fire
    /// is -31, Fire3 is -30 and Fire5 is -29. Except for Fire, the heavier recipe leaves out one
    /// layer of the plain one, such as the third hiss of FireBoomerang. Layers have to end within
    /// the clip's seconds: that third hiss starts at .18 and lasts .12, so it ends at .30 of .32.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("Fire", -31, .1, s => s.Tone(0, .08, 680, 170, .8, square: .08).Rumble(0, .04, 4500, 900, .4)),
            Effect("FireShotgun", -23, .42, s => Blast(s, .22, 4500).Hiss(.26, .03, 2400, 2000, .3).Hiss(.34, .03, 1700, 1400, .3)),
            Effect("FireBoomerang", -27, .32, s =>
                s.Hiss(0, .12, 700, 1700, 1, attack: .05)
                    .Hiss(.09, .12, 900, 1900, .7, attack: .05)
                    .Hiss(.18, .12, 1100, 2100, .4, attack: .05)
            ),
            Effect("FireSaw", -29, .2, s =>
                s.Tone(0, .17, 900, 1500, .3, square: .8).Tone(0, .17, 960, 1570, .3, square: .8).Hiss(0, .1, 3500, 5000, .4)
            ),
            Effect("FireBfg", -18, .9, s =>
                s.Tone(0, .7, 520, 70, .7, square: .5, vibrato: .08).Tone(0, .5, 1500, 200, .3).Rumble(0, .5, 3000, 200, .7).Room(.3f)
            ),
            .. Heavier("Fire", -30, .16, s => s.Tone(0, .08, 680, 170, .8, square: .08).Rumble(0, .04, 4500, 900, .4)),
            .. Heavier("FireShotgun", -22, .42, s => Blast(s, .22, 4500).Hiss(.26, .03, 2400, 2000, .3)),
            .. Heavier("FireBoomerang", -26, .32, s =>
                s.Hiss(0, .12, 700, 1700, 1, attack: .05).Hiss(.09, .12, 900, 1900, .7, attack: .05)
            ),
            .. Heavier("FireSaw", -28, .2, s => s.Tone(0, .17, 900, 1500, .3, square: .8).Hiss(0, .1, 3500, 5000, .4)),
            Effect("FireTurret", -33, .07, s => s.Tone(0, .05, 1250, 520, .6, square: .3).Rumble(0, .025, 6000, 1800, .4)),
            Effect("DroneTwinsCharged", -24, .45, s =>
                s.Tone(0, .35, 300, 1900, .5, square: .4, attack: .2, decay: .3).Crackle(.1, .3, 14, .4)
            ),
            Effect("FlakCannon", -27, .18, s => s.Tone(0, .12, 360, 110, .8, square: .3).Rumble(0, .1, 5000, 600, .8)),
            Effect("Missile", -27, .6, s => s.Hiss(0, .55, 600, 3200, 1, attack: .06, decay: 1.5).Tone(0, .1, 240, 110, .4)),
            Effect("Explosion", -17, 1.3, s => Blast(s, 1.1, 3200).Crackle(.15, .5, 9, .1)),
            Effect("FirePerkExplosion", -20, .9, s => s.Rumble(0, .8, 2400, 250, 1.5, attack: .05).Drum(0, .5).Crackle(.1, .6, 16, .2)),
            Effect("MineDeploy", -26, .35, s =>
                s.Tone(0, .06, 320, 180, .8).Tone(.12, .06, 1320, 1320, .3, decay: .6).Tone(.22, .09, 1760, 1760, .3, decay: .8)
            ),
            Effect("MineExplosion", -19, .8, s => Blast(s, .6, 4800).Bell(0, .2, 62, .3)),
            Effect("CannonHit", -15, 1.2, s =>
                Blast(s, .9, 4000).Bell(0, .5, 55, .6).Bell(0, .4, 61, .5).Run(.3, .13, .15, .14, 79, 74, 80, 73)
            ),
            Effect("Barrier", -23, .4, s =>
                s.Tone(0, .32, 210, 420, .6, square: .4).Tone(0, .32, 322, 640, .4).Hiss(0, .08, 4000, 2000, .3).Room(.2f)
            ),
            Effect("ShockWave", -16, 1.2, s =>
                s.Tone(0, .8, 420, 45, 1, square: .15).Hiss(0, 1, 300, 4000, .7, attack: .1, decay: 1.8).Drum(0, .7).Room(.4f)
            ),
            Effect("Lightning", -23, .45, s => s.Crackle(0, .25, 26, .8).Tone(0, .3, 130, 95, .3, square: 2).Room(.2f)),
            Effect("DroneMergerAttack", -21, .6, s =>
                s.Tone(0, .25, 200, 1100, .6, square: .2, attack: .15, decay: .4).Drum(.22, .9).Bell(.22, .35, 81, .4).Room(.25f)
            ),
            Loop("DroneMergerCaught", -30, s => Hum(s, 220, .06).Tone(0, 3, 440, 440, .2, decay: 0, vibrato: .04)),
            Loop("DroneTwinsAttack", -30, s => Hum(s, 110, 0).Crackle(0, 3, 110, .45)),
            Loop("Laser", -25, s =>
                Hum(s, 165, .01).Tone(0, 3, 990, 990, .12, decay: 0, vibrato: .02).Hiss(0, 3, 3000, 3000, .15, decay: 0)
            ),
        ];

    /// <summary>The shots from the third tier on. All of them add a thump, and the fifth tier also adds a ring.</summary>
    static Clip[] Heavier(string name, double loudness, double seconds, Func<Synth, Synth> shot) =>
        [
            Effect($"{name}3", loudness, seconds, s => shot(s).Tone(0, .12, 210, 70, .8, square: .2)),
            Effect($"{name}5", loudness + 1, seconds, s =>
                shot(s).Tone(0, .14, 160, 50, .9, square: .3).Tone(0, .1, 2400, 900, .25, square: .3)
            ),
        ];

    /// <summary>
    /// The length drives the long rumble and, halved, the falling tone, while the opening burst
    /// stays at .04 whatever the length. FireShotgun passes .22, so its tone lasts .11; Explosion
    /// passes 1.1 and gets .55. Callers keep the length .2 to .3 below their clip's seconds. The
    /// crack only sets where the long rumble begins its fall to 110.
    /// </summary>
    static Synth Blast(Synth synth, double length, double crack) =>
        synth
            .Rumble(0, length, crack, 110, 1.5, decay: 2.2)
            .Tone(0, length / 2, 170, 40, .9, square: .15)
            .Rumble(0, .04, 7000, 4000, .5)
            .Room(.3f);

    // The pitch is a whole number of hertz, so that the loop of two seconds repeats without a seam.
    static Synth Hum(Synth synth, int pitch, double vibrato) =>
        synth
            .Tone(0, 3, pitch, pitch, .3, square: .6, decay: 0, vibrato: vibrato)
            .Tone(0, 3, pitch * 2 + 4, pitch * 2 + 4, .2, square: .3, decay: 0);
}
