using Newtonsoft.Json;

namespace Tumbrix.Gameplay.Perks;

/// <summary>One perk that the player holds or may get.</summary>
public sealed class PerkData : BasePerkData
{
    /// <summary>When the perk was offered, in Unix seconds; 0 for a perk that was collected as a drop.</summary>
    public double ClaimTime;

    /// <summary>The perk's lifetime starts at this number of passed levels, which can be negative if the perk was bought back.</summary>
    public int ConsecutiveLevelsPassed;

    [JsonProperty]
    string uid = "";

    /// <summary>Returns the key that identifies this perk. The first call may create the key.</summary>
    internal string GetKey()
    {
        if (ClaimTime != 0)
            return FormattableString.Invariant($"{Type}_{Rarity}_{Math.Round(ClaimTime, 3):G15}");
        if (string.IsNullOrWhiteSpace(uid))
            uid = Guid.NewGuid().ToString();
        return $"{Type}_{Rarity}_{uid}";
    }

    internal string GetName() => Enum.GetName(Type) ?? "";

    /// <summary>Returns the perk's name as rich text. Common, uncommon and rare perks have a colour.</summary>
    public string GetRichName()
    {
        string colour = Rarity switch
        {
            PerkRarity.Common => "<color=grey>",
            PerkRarity.Uncommon => "<color=lightblue>",
            PerkRarity.Rare => "<color=red>",
            _ => "",
        };
        return $"{colour}{GetName()}</color>";
    }

    /// <summary>Returns a copy with the same key.</summary>
    internal PerkData Copy()
    {
        GetKey();
        return (PerkData)MemberwiseClone();
    }
}
