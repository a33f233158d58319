/*
 * Defines the base waves as shared records, from which Campaign derives variants such as Early,
 * Left and WithPrize. A variant is a copy with a longer Id, so the base wave stays unchanged.
 * Levels refer to presets by Id, so each Id here must be unique.
 */
namespace Tumbrix.Forge.Levels;

/// <summary>The waves that levels are composed of, roughly in the order in which the player meets them.</summary>
static class Waves
{
    // Without extra toughness, the balls of the first level would have hardly any hit points.
    public static readonly Wave FirstSteps = new("FirstSteps", "000", 1.2f, 3, 0, 4);
    public static readonly Wave FirstSplit = new("FirstSplit", "11", 1.5f, 2, 0, 4.5f);
    public static readonly Wave FirstBig = new("FirstBig", "2", 1, 4, 0, 3.5f);

    public static readonly Wave Drops = new("Drops", "0000", 1.1f, 4, 1);
    public static readonly Wave Pair = new("Pair", "11", 1.2f, 5, 2);
    public static readonly Wave Trio = new("Trio", "111", 1.3f, 5, 2);
    /// <summary>
    /// The preset stores a count for each size, here two balls of size 0 and two of size 1.
    /// </summary>
    public static readonly Wave Mixed = new("Mixed", "0011", 1, 5, 2);
    public static readonly Wave Big = new("Big", "2", 1, 7, 3, 1.3f);
    /// <summary>
    /// Worth 4 + 2 + 1 = 7 smallest balls, which is also the Capacity it adds to a composed level.
    /// </summary>
    public static readonly Wave Family = new("Family", "210", 1.3f, 7, 2);
    public static readonly Wave Twins = new("Twins", "22", 1.4f, 7, 2);
    /// <summary>
    /// At pace 3.2 the pause would fall to 0.22 seconds, but Faster stops at 0.25.
    /// </summary>
    public static readonly Wave Trickle = new("Trickle", "00000", 0.7f, 5, 2, 0.7f);
    public static readonly Wave Giant = new("Giant", "3", 1, 11, 1, 1.3f);

    // From level 11.
    public static readonly Wave Swarm = new("Swarm", "00000000", 0.4f, 7, 1, 0.4f) { Alert = "ALERT_SWARM", Prize = false };
    public static readonly Wave Parade = new("Parade", "1111", 0.9f, 7, 2, 0.8f);
    public static readonly Wave Stairs = new("Stairs", "0122", 1.1f, 8, 3);

    // From level 21.
    public static readonly Wave Heavy = new("Heavy", "1", 1, 7, 2, 3) { Alert = "ALERT_HEAVY" };
    public static readonly Wave Pebbles = new("Pebbles", "000", 0.9f, 5, 2, 1.9f);
    /// <summary>
    /// Worth 8 + 1 + 1 + 1 = 11, as much as its Crowd.
    /// </summary>
    public static readonly Wave Escort = new("Escort", "3000", 0.9f, 11, 1);

    // From level 31.
    public static readonly Wave Rush = new("Rush", "11111", 0.35f, 9, 1, 0.5f) { Alert = "ALERT_RUSH", Prize = false };
    /// <summary>
    /// Starts while balls worth 5 are still on the field. Its own 2 + 2 + 1 = 5 bring the total to
    /// 10, which is why Crowd is 10.
    /// </summary>
    public static readonly Wave Ambush = new("Ambush", "110", 0.4f, 10, 5, 0.7f);

    // From level 41.
    public static readonly Wave Giants = new("Giants", "33", 1.5f, 11, 0, 0.9f) { Alert = "ALERT_GIANTS" };

    // From level 51.
    public static readonly Wave Avalanche = new("Avalanche", "2222", 0.6f, 13, 0, 0.45f) { Alert = "ALERT_AVALANCHE", Prize = true };

    // From level 61.
    public static readonly Wave Titan = new("Titan", "3", 1, 9, 0, 1.7f) { Alert = "ALERT_TITAN" };

    // From level 71.
    public static readonly Wave Hail = new("Hail", "00000000000000", 0.25f, 9, 0, 0.25f) { Alert = "ALERT_HAIL", Prize = false };

    // From level 81.
    public static readonly Wave Boulders = new("Boulders", "22", 0.5f, 8, 1, 1.4f) { Alert = "ALERT_BOULDERS" };

    // From level 91.
    public static readonly Wave Stampede = new("Stampede", "321100", 0.45f, 14, 0, 0.6f) { Alert = "ALERT_STAMPEDE", Prize = true };
}
