/*
 * Describes each sound as a chain of Synth calls that mix voices into one buffer, each at its own
 * start time. Voices add up, so several can share a moment, as the drum and the horns of
 * BossAppears do. Room works on what is already in the buffer, so it closes the chains that use
 * it.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of bosses, snakes, blocks and dragons.</summary>
static class ModeSounds
{
    /// <summary>
    /// Synth cuts a voice off at the end of its buffer, so a longer or later voice may need a
    /// longer sound. Noise and scattered voices draw from one seeded sequence per Synth: a new
    /// Hiss, Rumble, Drum or Crackle early in a chain changes the random values of those after it.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("BossAppears", -15, 2, s =>
                s.Drum(0, 1)
                    .Horn(0, .4, .6, 38, 45)
                    .Drum(.45, 1)
                    .Horn(.45, .4, .6, 39, 46)
                    .Drum(.9, 1.2)
                    .Horn(.9, .9, .7, 38, 44, 50)
                    .Room(.4f)
            ),
            Effect("BossInhale", -25, .5, s =>
                s.Hiss(0, .48, 500, 2200, .6, attack: .35, decay: .4).Tone(0, .45, 110, 220, .3, .4, .3, .5)
            ),
            // This sound is deep, so that the fanfare can be heard at the same time.
            Effect("BossDefeated", -19, 1.6, s =>
                s.Rumble(0, .12, 3200, 300, 1.1)
                    .Rumble(0, 1.3, 240, 50, 2.2)
                    .Drum(0, 1.3)
                    .Tone(.05, 1.2, 150, 40, .6, square: .2, decay: 1, vibrato: .08)
                    .Room(.15f)
            ),
            Effect("SnakeHiss", -21, 1.1, s => s.Hiss(0, 1, 4200, 6400, .8, attack: .2, decay: 1).Crackle(.1, .8, 34, .22)),
            Effect("SnakeBurrow", -16, 1.2, s => s.Rumble(0, 1.1, 900, 90, 1.4, decay: 1.3).Drum(0, 1).Crackle(.05, .8, 20, .25)),
            Effect("BlocksStep", -23, .25, s => s.Tone(0, .09, 1700, 1100, .9).Tone(0, .16, 190, 80, .7).Hiss(0, .02, 3000, 1800, .5)),
            Effect("BlocksPortal", -20, 1.2, s =>
                s.Tone(0, 1, 140, 620, .5, attack: .3, decay: 1, vibrato: .1).Glitter(.3, .6, 7, .15).Room(.45f)
            ),
            Effect("DragonGrowl", -24, .85, s =>
                s.Tone(0, .8, 85, 150, .7, square: .9, attack: .25, decay: .8, vibrato: .12)
                    .Rumble(0, .8, 400, 1500, .8, attack: .4, decay: .8)
            ),
            Effect("DragonSpit", -23, .4, s => s.Rumble(0, .3, 3600, 500, 1).Tone(0, .14, 420, 160, .5).Bell(.05, .25, 96, .15)),
        ];
}
