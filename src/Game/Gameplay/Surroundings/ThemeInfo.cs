namespace Tumbrix.Gameplay.Surroundings;

/// <summary>One theme, as its file under content/Themes describes it.</summary>
public sealed class ThemeInfo
{
    [Names(AssetKind.Template)]
    public string EnvironmentAssetReference = "";

    /// <summary>Used for the parallax theme, if its configuration asks for the alternative.</summary>
    [Names(AssetKind.Template)]
    public string AlternativeEnvironmentAssetReference = "";

    /// <summary>Whether the score over this theme is white instead of dark.</summary>
    public bool IsScoreWhiteText;

    public int LevelsPerLandscape = 5;

    /// <summary>The landscapes, which take turns as the levels go on.</summary>
    public Landscape[] Landscapes = [];

    /// <summary>The name of the theme's file.</summary>
    public string Name { get; internal set; } = "";

    /// <summary>A bare meadow, for the classic theme if its file can't be read.</summary>
    internal static ThemeInfo StandIn() =>
        new()
        {
            EnvironmentAssetReference = "Environment/Classic",
            IsScoreWhiteText = true,
            Landscapes = [new() { Name = "meadow" }],
        };

    internal Landscape? LandscapeAt(int level) =>
        Landscapes.Length == 0 ? null : Landscapes[Math.Max(level - 1, 0) / Math.Max(LevelsPerLandscape, 1) % Landscapes.Length];
}
