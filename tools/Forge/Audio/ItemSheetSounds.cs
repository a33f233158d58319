/*
 * Lists the clips for equipping an item and raising its tier, both built from chained voices.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of equipping an item and of raising its tier.</summary>
static class ItemSheetSounds
{
    /// <summary>
    /// In ItemEvolve the rising tone ends at .36, so drum, horn and run must start together at .38
    /// to land as its climax.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("ItemEquip", -22, .35, s => s.Hiss(0, .03, 2600, 1800, .8).Tone(.06, .07, 330, 180, .8).Bell(.1, .22, 84, .35)),
            Effect("ItemEvolve", -17, 1.6, s =>
                s.Tone(0, .36, 262, 1046, .35, square: .15, attack: .25, decay: .3)
                    .Drum(.38, .6)
                    .Horn(.38, .7, .7, 72, 76, 79)
                    .Run(.38, .06, .6, .4, 84, 88, 91, 96)
                    .Glitter(.5, .7, 10, .12)
                    .Room(.35f)
            ),
        ];
}
