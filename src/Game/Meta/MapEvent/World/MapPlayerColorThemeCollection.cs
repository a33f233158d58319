namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The colour themes of the players on the map. A player's <c>ColorSchemeId</c> is an index into them.</summary>
sealed class MapPlayerColorThemeCollection
{
    public int LocalPlayerThemeId = 1;
    public int NeutralPlayerThemeId;
    public PlayerColorTheme[] ColorThemes = [];

    public int[] RivalThemeIds =>
        [
            .. Enumerable
                .Range(0, ColorThemes.Length)
                .Except([LocalPlayerThemeId, NeutralPlayerThemeId])
                .DefaultIfEmpty(NeutralPlayerThemeId),
        ];

    public PlayerColorTheme GetById(int id) => ColorThemes.ElementAtOrDefault(id) ?? new();
}

/// <summary>One player's colours on the map.</summary>
sealed class PlayerColorTheme
{
    public Color Color = Color.White;
    public Color AreaBorderInternalColor;
    public Color AreaBorderMiddleColor;
    public Color AreaBorderExternalColor;
    public float BorderThin = 0.2f;
}
