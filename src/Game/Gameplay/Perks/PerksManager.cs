namespace Tumbrix.Gameplay.Perks;

/// <summary>The perks that the player holds, and their offers.</summary>
[NotYet("No perk is offered or held.")]
public sealed class PerksManager : IInitializable
{
    public bool CanKeepPerksOnGameOver => false;

    public void Init() { }

    public void TryShowButton() { }

    /// <summary>Calls back with whether perks were offered.</summary>
    public void ShowPerksChoosePopupPreLevel(Action<bool> callback) => callback(false);

    public void ShowPerksChoosePopup(Action callback) => callback();

    public void AddTemporaryBonuses(BaseBonusData[] bonuses) { }

    public void RemoveAllPerks(bool removeFromControllers, bool forceRemoveAll) { }
}
