namespace Tumbrix.Meta.Leagues;

/// <summary>The looks of all leagues.</summary>
sealed class LeagueTierSkinsDatabase
{
    public LeagueTierSkin[] Skins = [];

    /// <summary>A league that has none borrows the first.</summary>
    public LeagueTierSkin SkinOf(string id)
    {
        if (Array.Find(Skins, skin => skin.Id == id) is { } found)
            return found;
        ContentData.LogGap($"Data/{nameof(LeagueTierSkinsDatabase)}", $"Not found skin for league tier with Id: {id}");
        return Skins.FirstOrDefault() ?? new() { Id = id };
    }
}
