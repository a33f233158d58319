/*
 * Builds the perk and frost sounds from chains of Synth voices, with Shatter as the shared base of
 * the two ice explosions.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of perk cards and of frost.</summary>
static class PerkSounds
{
    public static IEnumerable<Clip> All() =>
        [
            Effect("PerkReveal", -23, .35, s => s.Hiss(0, .06, 2500, 5000, .5).Bell(.02, .3, 84, .6)),
            Effect("PerkRevealRare", -18, 1, s => s.Run(0, .06, .5, .5, 79, 84, 88, 91).Glitter(.15, .5, 9, .2).Room(.3f)),
            Effect("PerkTaken", -17, .9, s => s.Horn(0, .12, .6, 67, 72).Horn(.12, .45, .7, 72, 76, 79).Glitter(.15, .4, 7, .2).Room(.25f)),
            Effect("PerkLost", -20, .8, s => s.Run(0, .13, .4, .5, 76, 72, 68).Tone(.26, .45, 220, 130, .3, square: .2).Room(.2f)),
            Effect("Freezing", -22, .7, s => s.Hiss(0, .5, 2000, 7000, .7, attack: .12).Glitter(.05, .4, 9, .3).Room(.3f)),
            Effect("ShardsShot", -25, .35, s =>
                s.Hiss(0, .25, 6000, 2500, .8, attack: .02).Tone(0, .2, 2400, 1300, .2).Glitter(0, .1, 3, .2)
            ),
            Effect("IcePerkExplosion", -20, .8, s => Shatter(s, 12)),
            Effect("IcePerkExplosionMaxUpgrade", -18, 1.1, s => Shatter(s, 22).Drum(0, .6).Bell(0, .8, 72, .3)),
        ];

    /// <summary>
    /// The number of splinters sets both the cracks and the bells, so 22 instead of 12 makes the
    /// burst denser, not longer. Room is applied here, so the drum and the bell that the stronger
    /// explosion adds afterwards get no echo.
    /// </summary>
    static Synth Shatter(Synth synth, int splinters) =>
        synth.Rumble(0, .15, 5000, 900, .8).Crackle(0, .2, splinters, .5).Glitter(.02, .45, splinters, .3).Room(.3f);
}
