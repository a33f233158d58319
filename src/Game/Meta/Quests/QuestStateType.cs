namespace Tumbrix.Meta.Quests;

/// <summary>How far a quest has come. The numbers are saved.</summary>
public enum QuestStateType
{
    Inactive = 0,
    Active = 1,
    Claimable = 2,
    Claimed = 3,
}
