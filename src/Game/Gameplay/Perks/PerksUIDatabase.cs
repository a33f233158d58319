namespace Tumbrix.Gameplay.Perks;

/// <summary>The pictures of the perks and of their rarities, and the number format of each perk.</summary>
public sealed class PerksUIDatabase
{
    public RarityLook[] Rarities { get; init; } = [];

    public IReadOnlyList<PerkUISettings> PerksUIData { get; init; } = [];

    public PerkUISettings? GetPerkUISettings(PerkType perkType) => PerksUIData.FirstOrDefault(settings => settings.PerkType == perkType);

    internal RarityLook LookOf(PerkRarity rarity) => Array.Find(Rarities, look => look.Rarity == rarity) ?? new();

    /// <summary>Copies the keys of all names and descriptions to the clipboard for translators, one key per line.</summary>
    public void CopyNamesAndDescriptions() =>
        App.Clipboard = string.Join('\n', PerksUIData.Select(perk => $"{perk.LocalizationName}\n{perk.LocalizationDescription}"));

    /// <summary>The sprites of a rarity, and the key of its name.</summary>
    public sealed class RarityLook
    {
        public PerkRarity Rarity { get; init; }
        public string Header { get; init; } = "";
        public string Plate { get; init; } = "";
        public string Card { get; init; } = "";
        public string Name { get; init; } = "";
    }
}
