/*
 * Lists the clips for the bridge cracking, collapsing and being repaired, and for splashes in lava
 * and river. Each is a chain of voices on one synthesizer, with start times counted from the
 * clip's beginning.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of the bridge, and of things that fall into lava or a river.</summary>
static class BridgeSounds
{
    /// <summary>
    /// The collapse has drums at 0, .3 and .62 that grow weaker over a long rumble. In the repair,
    /// the notes wait until .24, after both knocks.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("BridgeCrack", -25, .45, s => s.Crackle(0, .12, 4, .3).Rumble(0, .3, 900, 150, .9).Tone(0, .12, 150, 70, .6).Room(.15f)),
            Effect("BridgeCollapse", -15, 2.2, s =>
                s.Drum(0, .9)
                    .Rumble(0, 1.9, 900, 90, 1, attack: .04, decay: 1.2)
                    .Crackle(0, 1.1, 30, .55)
                    .Drum(.3, .6)
                    .Drum(.62, .5)
                    .Room(.3f)
            ),
            Effect("BridgeRepair", -19, .9, s =>
                s.Drum(0, .3).Crackle(0, .03, 2, .7).Crackle(.13, .03, 2, .7).Run(.24, .06, .4, .45, 79, 84, 88).Room(.25f)
            ),
            Effect("LavaSplash", -24, .8, s =>
                s.Tone(0, .16, 110, 300, .7).Hiss(.04, .7, 5000, 2200, .35, attack: .05).Tone(.2, .1, 160, 380, .3)
            ),
            Effect("RiverSplash", -24, .6, s => s.Tone(0, .1, 260, 700, .5).Hiss(0, .5, 2600, 900, .7, attack: .02).Room(.2f)),
        ];
}
