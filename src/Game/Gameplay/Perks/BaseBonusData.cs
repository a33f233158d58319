namespace Tumbrix.Gameplay.Perks;

/// <summary>A perk's effect without the perk: a revive's reward, or the bonus of a skin.</summary>
public sealed class BaseBonusData(PerkBonusType type, float value)
{
    [ShortKey("A")]
    public PerkBonusType Type = type;

    [ShortKey("B")]
    public float Value = value;
    string? guid;

    public bool IsNone => Type == PerkBonusType.None;

    /// <summary>Returns a key that only this bonus and its copies have.</summary>
    internal string GetKey() => FormattableString.Invariant($"{Enum.GetName(Type)}_{Value:G7}_{guid ??= Guid.NewGuid().ToString("N")}");

    /// <summary>A copy with the same key.</summary>
    internal BaseBonusData Copy()
    {
        GetKey();
        return (BaseBonusData)MemberwiseClone();
    }

    public override string ToString() => FormattableString.Invariant($"{Type}: {Value:G7}");
}
