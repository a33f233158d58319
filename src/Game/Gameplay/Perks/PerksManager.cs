namespace Tumbrix.Gameplay.Perks;

/// <summary>The perks that the player holds, and their offers.</summary>
[NotYet("No perk is offered or held.")]
public sealed class PerksManager : IInitializable
{
    public bool IsMinLevelPassed => false;
    public int PerksBeforeDeathCount => 0;
    public bool CanKeepPerksOnGameOver => false;

    public void Init() { }

    public void TryShowButton() { }

    /// <summary>Calls back with whether perks were offered.</summary>
    public void ShowPerksChoosePopupPreLevel(Action<bool> callback) => callback(false);

    public void ShowPerksChoosePopup(Action callback) => callback();

    public void UpdateBonuses(BaseBonusData[] bonuses) { }

    public void AddTemporaryBonuses(BaseBonusData[] bonuses) { }

    public void RemoveAllPerks(bool removeFromControllers, bool forceRemoveAll) { }

    public float GetActivePerksBallValueMultiplier() => 1;

    public float GetPerkBonus(BasePerkData perk) => 0;

    public void TryAddPerks(PerkData[] perks) { }

    public bool TryGetPerkFromPreset(PerkType type, PerkRarity rarity, List<PerkData> generatedPerks, out PerkData? perk)
    {
        perk = null;
        return false;
    }

    public bool TryOpenPopup() => false;
}
