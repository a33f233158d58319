namespace Tumbrix.Gameplay.Perks;

/// <summary>How one kind of perk is shown.</summary>
public sealed class PerkUISettings
{
    public PerkType PerkType { get; init; }

    public string SpriteName { get; init; } = "";

    /// <summary>The drop's sprite, if it differs from the card's.</summary>
    public string? DropSpriteName { get; init; }

    public ViewValueType ViewType { get; init; }

    public Sprite Sprite => Sprite.Named(SpriteName);

    public Sprite DropSprite => Sprite.Named(DropSpriteName ?? SpriteName);

    internal string LocalizationName => $"PERK_{PerkType.ToString().ToUpperUnderscore()}_NAME";

    /// <summary>
    /// The key of a text whose last word has the placeholder for the amount. Some callers show that word separately.
    /// </summary>
    public string LocalizationDescription => $"PERK_{PerkType.ToString().ToUpperUnderscore()}_DESC";

    internal string GetAmount(float amount) =>
        ViewType switch
        {
            ViewValueType.Duration => FormattableString.Invariant(
                $"{amount} {Localization.GetTranslation("TIME_FORMAT_SECONDS_EXTENDED_ONLY")}"
            ),
            ViewValueType.Percent => FormattableString.Invariant($"{amount * 100:0.##}"),
            _ => FormattableString.Invariant($"{amount:0.##}"),
        };
}
