namespace Tumbrix.Foundations.Utils;

/// <summary>Fixed values that features share. Layers are in <see cref="Layers"/>, text keys in <see cref="LocalizationKeys"/>.</summary>
public static class Constants
{
    /// <summary>The step of every routine that ticks once a second, also while the game stands still.</summary>
    public static readonly Wait WaitOneSecond = Wait.RealSeconds(1);

    public static class Gameplay
    {
        /// <summary>Where a star falls from when there is no boss to drop it.</summary>
        public static readonly Vector2 DefaultStarDropPosition = new(0, 5);

        /// <summary>The ball level of each dragon ball's id.</summary>
        public static readonly IReadOnlyDictionary<int, int> MapBallIdWithLevel = new Dictionary<int, int> { [4] = 0, [5] = 1 };
    }

    public static class Audio
    {
        public static readonly IReadOnlyList<string> MAP_MUSIC = ["MapMusic_1", "MapMusic_2"];
    }

    internal static class League
    {
        /// <summary>A percentage with up to two decimals. The texts of perks and the statistics use the same format.</summary>
        public const string RankUpBetterThanUsersPercentFormat = "0.##";
    }

    public static class MapEvent
    {
        public const string ControlTerritoryPercentFormat = "{0:0.##}%";
    }

    public static class Colors
    {
        public static readonly Color White = Color.White;
        public static readonly Color Grey = new(0.2f, 0.2f, 0.2f);
        public static readonly Color ClearWhite = new(1, 1, 1, 0);
    }

    /// <summary>How far the pointing arrow stands above a button.</summary>
    public static class UI
    {
        public static readonly Vector3 ButtonArrowSmallOffset = new(0, 0.1f, 0);
        public static readonly Vector3 ButtonArrowRegularOffset = new(0, 0.2f, 0);
    }
}
