namespace Tumbrix.Meta.Skins;

/// <summary>How each kind of bonus factor is shown to the player.</summary>
sealed class GenericMultiplierViewDatabase
{
    public List<MultiplierSetup> Multipliers = [];

    public MultiplierSetup? Get(GenericMultiplierType type) => Multipliers.Find(row => row.Type == type);
}

sealed class MultiplierSetup
{
    public GenericMultiplierType Type;

    [Names(AssetKind.Sprite)]
    public string Icon = "";

    [Names(AssetKind.Text)]
    public string LocalizationKey = "";

    public string ValueViewFormat = "+{0}%";
}
