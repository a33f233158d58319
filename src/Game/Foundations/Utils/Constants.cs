namespace Tumbrix.Foundations.Utils;

/// <summary>Fixed values that features share. Layers are in <see cref="Layers"/>, text keys in <see cref="LocalizationKeys"/>.</summary>
public static class Constants
{
    /// <summary>One second of real time, for routines that do something every second even while the game is paused.</summary>
    public static readonly Wait WaitOneSecond = Wait.RealSeconds(1);

    public static class Gameplay
    {
        /// <summary>Where a cup or a star falls from when neither a ball nor a boss drops it.</summary>
        public static readonly Vector2 DefaultStarDropPosition = new(0, 5);

        /// <summary>The size of each kind of dragon ball, by ball id.</summary>
        public static readonly IReadOnlyDictionary<int, int> MapBallIdWithLevel = new Dictionary<int, int> { [4] = 0, [5] = 1 };
    }

    public static class Audio
    {
        public static readonly IReadOnlyList<string> MAP_MUSIC = ["MapMusic_1", "MapMusic_2"];
    }

    internal static class League
    {
        /// <summary>Up to two decimals. Other features use this format too.</summary>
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

    /// <summary>Gaps between an element and the arrow of the small popup that points at the element.</summary>
    public static class UI
    {
        public static readonly Vector3 ButtonArrowSmallOffset = new(0, 0.1f, 0);
        public static readonly Vector3 ButtonArrowRegularOffset = new(0, 0.2f, 0);
    }
}
