namespace Tumbrix.Meta.Skins;

/// <summary>Gives the bonuses of weapon skins.</summary>
[NotYet("No skin has a bonus.")]
public sealed class ItemSkinBonusManager
{
    public void TryApplyBonuses() { }
}
