namespace Tumbrix.Gameplay.Perks;

/// <summary>How one kind of perk is shown.</summary>
[NotYet("No perk is described.")]
public sealed class PerkUISettings
{
    public PerkType PerkType => PerkType.None;
    public Sprite? Sprite => null;
    public Sprite? DropSprite => null;
    public ViewValueType ViewType => ViewValueType.None;
    public string LocalizationDescription => "";

    public string GetAmount(float amount) => "";
}
