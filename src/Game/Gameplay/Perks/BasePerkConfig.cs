using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Perks;

/// <summary>The tuning of one kind of perk: a row for each rarity that it comes in.</summary>
public class BasePerkConfig
{
    public enum PerkRequirementOperators
    {
        Less = 0,
        Greater = 1,
        LessOrEqual = 2,
        GreaterOrEqual = 3,
        Equal = 4,
    }

    [ShortKey("A")]
    public bool Enabled = true;

    /// <summary>The flags by which bonuses and requirements refer to this kind.</summary>
    [ShortKey("B")]
    public PerkBonusType BonusType;

    [ShortKey("C"), Replace]
    public BonusData[] BonusSettings = [];

    /// <summary>Null where the kind can't be held at that rarity.</summary>
    internal BonusData? RowOf(PerkRarity rarity) => Array.Find(BonusSettings, row => row.Rarity == rarity);

    /// <summary>The values of a kind of perk at one rarity.</summary>
    public sealed class BonusData
    {
        [ShortKey("A")]
        public PerkRarity Rarity = PerkRarity.Common;

        /// <summary>A share, a count or seconds, depending on the kind.</summary>
        [ShortKey("B")]
        public float BonusValue = 1;

        /// <summary>The share that the perk adds to the balls' hit points.</summary>
        [ShortKey("C")]
        public float BallValueMultiplier;

        /// <summary>How many wins the perk lasts, counted from <see cref="PerkData.ConsecutiveLevelsPassed"/>; 0 means for ever.</summary>
        [ShortKey("D")]
        public int Levels;

        /// <summary>The types of level in which balls may drop the perk.</summary>
        [ShortKey("F")]
        public LevelType EnableForLevelType =
            LevelType.Default
            | LevelType.BossEight
            | LevelType.BossFloat
            | LevelType.BossRoll
            | LevelType.DestroyableFloor
            | LevelType.MapEvent;

        [ShortKey("E"), Replace]
        public PerkRequirement[]? Requirements;
    }

    /// <summary>A condition on the total value of the held perks of certain kinds.</summary>
    public sealed class PerkRequirement
    {
        [ShortKey("A")]
        public PerkBonusType BonusType;

        [ShortKey("B")]
        public float BonusValue;

        [ShortKey("C")]
        public PerkRequirementOperators Operator;

        /// <summary>Null for an operator that doesn't exist.</summary>
        public bool? IsMetBy(float sum) =>
            Operator switch
            {
                PerkRequirementOperators.Less => sum < BonusValue,
                PerkRequirementOperators.Greater => sum > BonusValue,
                PerkRequirementOperators.LessOrEqual => sum <= BonusValue,
                PerkRequirementOperators.GreaterOrEqual => sum >= BonusValue,
                PerkRequirementOperators.Equal => Mathf.Approximately(sum, BonusValue),
                _ => null,
            };
    }
}
