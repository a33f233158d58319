/*
 * Builds six dragon waves, anew at each access, which LevelsWriter adds to the presets although
 * none of its level rows names them.
 */
namespace Tumbrix.Forge.Levels;

/// <summary>The waves of the dragon levels: three small dragons or three big ones.</summary>
static class Flocks
{
    public static Wave[] All =>
        [
            Small(1, "444", pause: 1.4f),
            Small(2, "444", pause: 1.2f),
            Small(3, "444", pause: 0.7f) with
            {
                FromLeft = true,
            },
            Big(1, "555", pause: 3),
            Big(2, "555", pause: 2.2f) with
            {
                FromRight = true,
            },
            Big(3, "555", pause: 1.6f),
        ];

    /// <summary>
    /// Capacity is set by hand, since the digit rule would count each 4 as 16 and give 48 instead
    /// of 12.
    /// </summary>
    static Wave Small(int after, string sizes, float pause) =>
        new($"SDx3Min{after}", sizes, pause, Crowd: 5 + after, after, 1) { Capacity = 12 };

    static Wave Big(int after, string sizes, float pause) =>
        new($"MDx3Min{after}", sizes, pause, Crowd: 4 + after, after, 0.65f) { Capacity = 14 };
}
