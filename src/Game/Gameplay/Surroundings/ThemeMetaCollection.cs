namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Maps the id of each theme to the theme's file under content/Themes.</summary>
sealed class ThemeMetaCollection
{
    public List<ThemeMeta> Collection = [];

    /// <summary>Returns null and logs the gap if the theme or its file is missing.</summary>
    public ThemeInfo? Read(int themeId)
    {
        if (Collection.Find(row => row.Id == themeId) is not { } meta)
        {
            ContentData.LogGap($"Data/{nameof(ThemeMetaCollection)}", $"Theme meta is missing for themeId={themeId}");
            return null;
        }
        var address = $"Themes/{meta.ThemeFilename}";
        var info = ContentData.Find<ThemeInfo>(address);
        if (info is null)
            ContentData.LogGap(address, $"ThemeInfo '{meta.ThemeFilename}' is missing for themeId={themeId}");
        else
            info.Name = meta.ThemeFilename;
        return info;
    }
}

sealed class ThemeMeta
{
    public int Id;
    public string ThemeFilename = "";
}
