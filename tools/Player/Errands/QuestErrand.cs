/*
 * Claims finished daily quests by tapping through the quests popup, which is opened only when a
 * quest or the chest can be claimed.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Quests.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Claims the quests that are done, and the chest for all of them.</summary>
sealed class QuestErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    public override void Run()
    {
        if (Get<QuestsManager>().Daily is not { IsAvailable: true } daily || !(IsQuestDone() || IsChestDue()))
            return;
        Wayfinder.Open<QuestsPopup>(nameof(QuestsButtonPanel));
        // ToList fixes the selection before the first tap, because the filter reads live states
        // that a claim can change.
        foreach (var quest in daily.ActiveQuestTrackers.Where(quest => quest.State == QuestStateType.Claimable).ToList())
            Driver.Tap($"Quest{quest.ObjectiveType}/ClaimButton");
        // The chest's state is read afresh here, after the quests' claims.
        TakeWhile(IsChestDue, "MasterQuestItem/ClaimButton");

        bool IsQuestDone() => daily.ActiveQuestTrackers.Any(quest => quest.State == QuestStateType.Claimable);
        bool IsChestDue() => daily.MasterQuestTracker.State == QuestStateType.Claimable;
    }
}
