using static Tumbrix.Forge.Levels.Waves;

namespace Tumbrix.Forge.Levels;

/// <summary>The ordinary levels: the first fifty are composed one by one, and most later ones are drawn from a stock of waves.</summary>
static class Campaign
{
    /// <summary>The waves of the first fifty levels.</summary>
    public static readonly Wave[][] Composed =
    [
        [FirstSteps, FirstSplit, FirstSteps, FirstBig],
        [Drops, Pair, Family.Early, Trio.Early, Big],
        [Pair, Family.Early, Big.WithPrize.Early, Drops],
        [Trickle.Left, Trickle.Right, Family.Early, Trio.Early, Pair],
        [Mixed, Family, Pair.WithPrize, Twins, Pair],
        [Drops, Trio.Left, Trio.Right.Early, Family.Early, Big.Early],
        [Pair, Big.Early, Trio.Early, Family],
        [Family, Drops.WithPrize, Pair, Big],
        [Trickle.Right.Early, Trio.Early, Family.Left.Early, Twins.Early, Drops.Early],
        [Mixed, Family, Trio.WithPrize, Giant],
        [Pair, Swarm, Family.Early, Twins.Early],
        [Drops, Parade.Left, Parade.Right, Twins],
        [Mixed, Stairs.Early, Drops.WithPrize, Giant.Early],
        [Pair, Swarm.Left.Early, Twins.Early, Swarm.Right.Early, Big],
        [Trio, Stairs, Swarm.Early, Giant.WithPrize.Early],
        [Trickle, Big, Family.Early, Trickle, Twins],
        [Drops.Early, Giant.Early, Parade.Early, Family.Early],
        [Family, Swarm.Early, Twins.WithPrize, Trio],
        [Parade.Right, Trickle.Left, Stairs.Early, Twins.Early],
        [Mixed, Twins, Swarm, Pair.WithPrize, Giant],
        [Drops, Trio, Heavy, Family.Early, Big.Early],
        [Pair, Pebbles, Parade, Pebbles, Twins],
        [Trickle.Left, Escort, Trickle.Right.Early, Big.WithPrize, Heavy.Early],
        [Mixed, Swarm, Heavy, Family, Pair],
        [Family, Escort, Pebbles.WithPrize, Twins],
        [Drops, Parade.Early, Swarm, Family.Early, Big],
        [Pair, Heavy.Left, Trio.Early, Heavy.Right, Giant.Early],
        [Stairs, Pebbles, Swarm.Right, Escort],
        [Trio.Left, Twins.WithPrize, Pair.Right, Stairs],
        [Mixed, Giant.Early, Swarm.Early, Escort.WithPrize.Early],
        [Drops, Family.Early, Rush.Early, Trio.Early, Twins.Early],
        [Trio.Left, Ambush.Right, Parade.Right, Ambush.Left, Giant],
        [Pair, Rush.Left, Pebbles.WithPrize, Rush.Right.Early, Big],
        [Trickle, Escort, Ambush, Stairs],
        [Mixed, Swarm.Early, Twins.Early, Rush.Early, Giant.WithPrize],
        [Drops, Big.Early, Parade.Early, Trickle.Early, Twins.Early],
        [Family, Giant.Early, Ambush, Pebbles, Escort],
        [Pair, Swarm.Left, Ambush.Right, Heavy.WithPrize.Early, Big.Early],
        [Parade, Rush, Heavy.WithPrize, Twins],
        [Trio, Family, Rush, Pebbles.WithPrize, Escort],
        [Drops, Family, Stairs, Giants],
        [Trickle.Right, Twins, Ambush.Left, Swarm, Family],
        [Pair, Giants.WithPrize, Pebbles, Parade, Heavy],
        [Mixed, Rush.Right, Family, Rush.Left, Pair],
        [Family, Swarm.Early, Heavy, Pair.WithPrize, Giants.Early],
        [Trickle, Parade.Left.Early, Trickle.Early, Parade.Right.Early, Big.Early],
        [Trio, Escort.Early, Ambush, Escort.WithPrize.Early, Heavy.Early],
        [Drops, Swarm.Left.Early, Family.Early, Swarm.Right.Early, Giants.Early],
        [Stairs, Pebbles, Rush, Twins.Early, Trio],
        [Mixed, Giant.Early, Rush, Heavy.WithPrize, Giants.Early],
    ];

    /// <summary>The plain waves, which are always in stock.</summary>
    public static readonly Wave[] Staples =
    [
        Mixed.Early,
        Family.Early,
        Twins.Early,
        Parade.Early,
        Stairs.Early,
        Pebbles.Early,
        Escort.Early,
        Ambush,
        Trickle.Left.Early,
        Trickle.Right.Early,
        Trio.WithPrize.Early,
    ];

    /// <summary>The waves with an alert that appear in the first fifty levels.</summary>
    public static readonly Wave[] Known = [Swarm.Early, Heavy.Early, Rush.Early, Giants.Early];

    /// <summary>From level 51 on, one of these waves joins the stock every ten levels.</summary>
    public static readonly Wave[] Novelties = [Avalanche, Titan, Hail, Boulders, Stampede];

    /// <summary>The waves of the level that shows a novelty for the first time.</summary>
    public static Wave[] Premiere(Wave novelty) => [Mixed, Twins.Early, Parade.Early, novelty.Early, Big.Early];
}
