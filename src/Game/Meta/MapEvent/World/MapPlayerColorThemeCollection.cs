namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The colours of the map's owners; a player's <c>ColorSchemeId</c> is an index.</summary>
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

/// <summary>Flags, roofs and labels take the colour; a territory has a solid edge and a soft band inside it, and fills from afar.</summary>
sealed class PlayerColorTheme
{
    public Color Color = Color.White;
    public Color AreaBorderInternalColor;
    public Color AreaBorderMiddleColor;
    public Color AreaBorderExternalColor;
    public float BorderThin = 0.2f;
}
