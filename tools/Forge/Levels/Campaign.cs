using static Tumbrix.Forge.Levels.Waves;

namespace Tumbrix.Forge.Levels;

/// <summary>The ordinary levels: the first fifty composed one by one, the later ones drawn from a stock that grows every ten.</summary>
static class Campaign
{
    /// <summary>From level 1 on. Every fifth is long and ends big; the one after it lets the player breathe.</summary>
    public static readonly Wave[][] Composed =
    [
        [FirstSteps, FirstSplit, FirstSteps, FirstBig],
        [Drops, Pair, Mixed, Trio, Big],
        [Pair, Drops, Big.WithPrize, Trio, Big],
        [Trickle.Left, Trickle.Right, Family, Big],
        [Mixed, Family, Pair.WithPrize, Twins],
        [Drops, Trio.Left, Trio.Right, Big],
        [Pair, Big, Trickle, Big, Family],
        [Family, Drops.WithPrize, Twins, Pair, Big],
        [Trickle.Right, Trio, Trickle.Left, Twins],
        [Mixed, Family, Trio.WithPrize, Giant],
        [Pair, Swarm, Family, Big],
        [Drops, Parade.Left, Parade.Right, Twins],
        [Mixed, Stairs, Drops.WithPrize, Giant],
        [Pair, Swarm.Left, Big, Swarm.Right, Big],
        [Trio, Stairs, Swarm, Giant.WithPrize],
        [Trickle, Big, Big, Trickle, Big],
        [Drops, Giant, Parade, Family],
        [Family, Swarm, Twins.WithPrize, Trio],
        [Parade.Right, Trickle.Left, Stairs, Twins],
        [Mixed, Twins, Swarm, Pair.WithPrize, Giant],
        [Drops, Trio, Heavy, Family, Big],
        [Pair, Pebbles, Parade, Pebbles, Twins],
        [Trickle.Left, Escort, Trickle.Right, Big.WithPrize, Heavy],
        [Mixed, Swarm, Heavy, Stairs],
        [Family, Escort, Pebbles.WithPrize, Twins, Heavy],
        [Drops, Parade, Swarm, Big],
        [Pair, Heavy.Left, Trio, Heavy.Right, Giant],
        [Stairs, Pebbles, Swarm.Right, Escort],
        [Trio.Left, Twins.WithPrize, Parade.Right, Stairs],
        [Mixed, Giant, Swarm, Heavy, Escort.WithPrize],
        [Drops, Family, Rush, Twins],
        [Trio.Left, Ambush.Right, Parade.Right, Ambush.Left, Giant],
        [Pair, Rush.Left, Pebbles.WithPrize, Rush.Right, Big],
        [Trickle, Escort, Ambush, Heavy, Stairs],
        [Mixed, Swarm, Twins, Rush, Giant.WithPrize],
        [Drops, Big, Parade, Trickle, Twins],
        [Family, Giant, Ambush, Pebbles, Escort],
        [Pair, Swarm.Left, Ambush.Right, Heavy.WithPrize, Stairs, Big],
        [Parade, Rush, Heavy, Twins, Ambush],
        [Trio, Stairs, Rush, Pebbles.WithPrize, Escort],
        [Drops, Trio, Family, Giants],
        [Trickle.Right, Twins, Ambush.Left, Swarm, Giant],
        [Pair, Giants.WithPrize, Pebbles, Parade, Heavy],
        [Mixed, Rush.Right, Stairs, Rush.Left],
        [Family, Swarm, Heavy, Pair.WithPrize, Giants],
        [Trickle, Parade.Left, Trickle, Parade.Right, Big],
        [Trio, Escort, Ambush, Escort.WithPrize, Heavy],
        [Drops, Swarm.Left, Swarm.Right, Giants],
        [Stairs, Pebbles, Rush, Twins, Ambush],
        [Mixed, Giant, Rush, Heavy.WithPrize, Giants],
    ];

    /// <summary>The plain waves, which are always in stock.</summary>
    public static readonly Wave[] Staples =
    [
        Mixed,
        Family,
        Twins,
        Parade,
        Stairs,
        Pebbles,
        Escort,
        Ambush,
        Trickle.Left,
        Trickle.Right,
        Trio.WithPrize,
    ];

    /// <summary>The announced waves that the composed levels have shown.</summary>
    public static readonly Wave[] Known = [Swarm, Heavy, Rush, Giants];

    /// <summary>One joins in each further ten levels.</summary>
    public static readonly Wave[] Novelties = [Avalanche, Titan, Hail, Boulders, Stampede];

    /// <summary>The level that shows a novelty for the first time.</summary>
    public static Wave[] Premiere(Wave novelty) => [Mixed, Family, Parade, novelty, Big];
}
