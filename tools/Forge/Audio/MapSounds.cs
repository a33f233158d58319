/*
 * Lists the clips for the territory map, from camera moves to battles over outposts. Most are one
 * chain of voices; Hammer and Roll hold the strikes and the drum roll. Both take the synthesizer
 * and return it, so they can begin a chain or be nested.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of the territory map.</summary>
static class MapSounds
{
    /// <summary>
    /// MapCastleUpgrade nests two Hammer calls, at 0 and .2. The second has faded by .4, just
    /// before the horn at .42. MapMarchStart likewise holds its drum and horn back to .38, after a
    /// roll of .36.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("MapCameraMove", -29, .6, s => s.Hiss(0, .56, 350, 1400, 1, attack: .28, decay: 1.4)),
            Effect("MapCastleUpgrade", -18, 1.6, s =>
                Hammer(Hammer(s, 0), .2).Horn(.42, .8, .8, 60, 67, 72, 76).Glitter(.45, .6, 7, .12).Room(.3f)
            ),
            Effect("MapClaim", -20, .9, s => s.Run(0, .07, .5, .5, 76, 79, 84, 88).Crackle(0, .2, 5, .2).Room(.25f)),
            Effect("MapExtraMarch", -21, .8, s => s.Drum(0, .6).Horn(.04, .14, .5, 67).Horn(.2, .4, .6, 67, 72).Room(.3f)),
            Effect("MapMarchStart", -20, 1.1, s => Roll(s, .36).Drum(.38, .8).Horn(.38, .14, .5, 60).Horn(.54, .4, .5, 67).Room(.3f)),
            Effect("MapMarchAttackOnPlayer", -18, 1.6, s =>
                s.Horn(0, .4, .7, 50, 57).Horn(.45, .9, .7, 51, 58).Drum(0, .7).Drum(.45, .8).Room(.4f)
            ),
            Effect("MapMissionsRefresh", -24, .6, s => s.Crackle(0, .25, 7, .6).Run(.25, .06, .25, .4, 84, 91).Room(.2f)),
            Effect("MapNoEnergy", -23, .6, s => s.Tone(0, .5, 480, 110, .6, square: .3, decay: 1.1, vibrato: .04).Crackle(0, .2, 4, .2)),
            Effect("MapOutpostWin", -17, 1.6, s =>
                s.Horn(0, .14, .5, 67).Horn(.16, .14, .5, 72).Horn(.32, .9, .9, 64, 72, 79).Drum(.32, .7).Room(.35f)
            ),
            Effect("MapOutpostLose", -20, 1.2, s => Hammer(s, 0).Horn(.12, .25, .5, 63).Horn(.4, .6, .6, 55, 60).Room(.3f)),
            Effect("MapOutpostLost", -18, 1.7, s =>
                s.Rumble(0, 1.1, 1800, 120, 1.3).Crackle(.1, .6, 10, .2).Horn(.2, .35, .6, 56, 60).Horn(.58, .85, .7, 48, 51, 55).Room(.35f)
            ),
            Effect("MapResourcesWin", -20, 1.1, s => Hammer(s, 0).Run(.12, .08, .55, .45, 72, 76, 79, 84).Room(.3f)),
        ];

    /// <summary>
    /// The voices start together at the given time, and the longest lasts .2, which is the least
    /// distance for strikes that should not overlap.
    /// </summary>
    static Synth Hammer(Synth synth, double at) =>
        synth.Bell(at, .2, 81, .4).Bell(at, .15, 87, .3).Tone(at, .08, 300, 140, .6).Hiss(at, .03, 3500, 2000, .5);

    /// <summary>
    /// Chance varies only the hiss of a hit, from .35 upwards, so the hits sound uneven while the
    /// tone beneath keeps its strength.
    /// </summary>
    static Synth Roll(Synth synth, double length) =>
        synth.Scatter(0, length, 8, (roll, start, chance) =>
            roll.Hiss(start, .07, 2400, 1500, .35 + .2 * chance).Tone(start, .04, 240, 190, .25)
        );
}
