/*
 * Lists the clips for a chest that lands, rattles, bursts and gives its prize. Rattle is a method
 * of its own because it adds its knocks in a loop.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of a chest that is opened, step by step.</summary>
static class ChestSounds
{
    public static IEnumerable<Clip> All() =>
        [
            Effect("ChestLand", -19, .6, s => s.Drum(0, 1).Rumble(0, .25, 900, 150, .6).Glitter(.06, .2, 4, .1).Drum(.32, .25).Room(.2f)),
            Effect("ChestRattle", -21, .85, Rattle),
            Effect("ChestBurst", -15, 2, s =>
                s.Drum(0, 1)
                    .Hiss(0, .5, 5000, 1200, .5)
                    .Horn(.02, .9, .7, 60, 72, 76, 79)
                    .Run(.04, .055, .9, .4, 84, 88, 91, 96)
                    .Glitter(.2, 1.1, 18, .12)
                    .Room(.4f)
            ),
            Effect("PrizeOut", -21, .5, s => s.Tone(0, .12, 320, 900, .5).Bell(.1, .35, 84, .6).Room(.2f)),
        ];

    /// <summary>Knocks that get louder and higher, over a rising tone.</summary>
    static Synth Rattle(Synth synth)
    {
        // Thirteen knocks, .05 apart: the last starts at .6 with pitch 382 and strength .78, and
        // ends within the .85 seconds of the clip.
        for (int i = 0; i < 13; i++)
            synth.Tone(i * .05, .05, 190 + i * 16, 110, .3 + i * .04).Hiss(i * .05, .03, 1800, 1200, .2 + i * .03);
        return synth.Tone(0, .8, 196, 784, .3, square: .15, attack: .6, decay: .2);
    }
}
