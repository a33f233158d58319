/*
 * Lists the clips for the leaderboard climb, the tournament, the piggy race and the trade, each a
 * single chain of voices.
 */
using static Tumbrix.Forge.Audio.Clip;

namespace Tumbrix.Forge.Audio;

/// <summary>The sounds of climbing a leaderboard, and of the tournament, the piggy race and the trade.</summary>
static class ContestSounds
{
    /// <summary>
    /// A run needs room for its last note: Climb has seven notes .13 apart, so the last starts at
    /// .78 and ends at .98 of 1.1 seconds.
    /// </summary>
    public static IEnumerable<Clip> All() =>
        [
            Effect("Climb", -22, 1.1, s => s.Run(0, .13, .2, .3, 72, 74, 76, 79, 81, 84, 86)),
            Effect("ClimbLand", -19, .8, s => s.Drum(0, .7).Run(.03, .05, .5, .5, 84, 88, 91).Room(.25f)),
            Effect("TournamentStart", -17, 1.4, s =>
                s.Horn(0, .14, .7, 67).Horn(.16, .14, .7, 67).Horn(.32, .8, .9, 67, 72, 76).Drum(.32, .6).Room(.3f)
            ),
            Effect("Oink", -21, .45, s =>
                s.Tone(0, .13, 190, 330, .7, square: .8, vibrato: .12).Tone(.17, .2, 340, 200, .7, square: .8, vibrato: .12)
            ),
            Effect("Trade", -19, 1, s =>
                s.Hiss(0, .3, 900, 5000, .3, attack: .15).Run(.2, .05, .5, .5, 88, 84, 91, 96).Glitter(.35, .3, 6, .15).Room(.3f)
            ),
        ];
}
