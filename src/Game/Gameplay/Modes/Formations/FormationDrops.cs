using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops.Rules;

namespace Tumbrix.Gameplay.Modes.Formations;

/// <summary>Hands the planned drops to the balls of a formation.</summary>
static class FormationDrops
{
    public static void Load(this ABallController ball, List<BaseLevelDrop>[] rewards, int place) =>
        ball.Model.AddDrops(rewards.ElementAtOrDefault(place)?.Where(drop => drop.Amount >= 1));
}
