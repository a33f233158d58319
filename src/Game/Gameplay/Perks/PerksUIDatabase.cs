namespace Tumbrix.Gameplay.Perks;

/// <summary>The pictures and texts of the perks.</summary>
[NotYet("It describes no perk.")]
public sealed class PerksUIDatabase
{
    public IReadOnlyList<PerkUISettings> PerksUIData => [];

    public PerkUISettings? GetPerkUISettings(PerkType perkType) => null;
}
