/*
 * Turns what happened in special levels, revives and perk offers into analytics events, through
 * extension methods on AnalyticsManager. Each event method fills a dictionary under literal keys
 * and hands it on at once, so nothing is kept between calls. The level finish events use Send and
 * put the played level in themselves, while the others go through SendWithLevel. The perk offer
 * event is the most involved: it flattens a list of offers into prefixed keys with the help of
 * Describe.
 */
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Levels;

/// <summary>A perk that was offered, and what the player did with it.</summary>
public sealed record OfferedPerk(
    PerkData Perk,
    float Bonus,
    bool IsChosen,
    bool IsExtra = false,
    AnalyticsManager.Currency PaidWith = AnalyticsManager.Currency.None,
    SuperNumber Cost = default
);

/// <summary>The analytics events of special levels, revives and perks.</summary>
public static class LevelAnalytics
{
    /// <summary>
    /// Key prefixes for ordinary offers, in the order of the offer. Pairing stops at the shorter
    /// side, so a fourth ordinary offer would need a fourth name here to be reported.
    /// </summary>
    static readonly string[] slots = ["one", "two", "three"];

    extension(AnalyticsManager analytics)
    {
        // Read from the perk record at the moment of sending, so events that use it must go out
        // before that record changes. OnPerksLost takes its streak as an argument instead.
        int WinStreak => analytics.Record<PerksData>().LevelsPassed;

        /// <param name="progress">How far along its path the snake got, from 0 to 1.</param>
        public void TrackSnakeLevelFinish(float progress) =>
            analytics.Send("snake_level_finish", new() { ["level"] = analytics.PlayedLevel, ["progress"] = progress });

        public void TrackBlocksLevelFinish(bool isWon, long totalCapacity, long blastedAmount) =>
            analytics.Send(
                "falling_block_level_finish",
                new()
                {
                    ["level"] = analytics.PlayedLevel,
                    ["result"] = isWon ? "win" : "lose",
                    ["total_block_capacity"] = totalCapacity,
                    ["blasted_block_amount"] = blastedAmount,
                }
            );

        public void OnSecondChance(ReviveMode mode, SuperNumber cost) =>
            analytics.SendWithLevel("second_chance", new() { ["revive_mode"] = mode, ["cost"] = SuperNumber.AnalyticsDecimalAbs(cost) });

        // Both attempt counters are read here, so whether this spin is included depends on whether
        // the caller raised them first.
        public void OnLuckyWheelSpin(InventoryType reward, double amount) =>
            analytics.SendWithLevel(
                "lucky_revive_wheel",
                new()
                {
                    ["win_streak"] = analytics.WinStreak,
                    ["LuckyWheelReward"] = reward,
                    ["LuckyWheelAmount"] = amount,
                    ["LuckyReviveNumberInLevel"] = analytics.Stat(StatType.ReviveLuckyWheelAttemptsOnLevel),
                    ["LuckyReviveNumberInGame"] = analytics.Stat(StatType.ReviveLuckyWheelAttemptsInGame),
                }
            );

        public void OnPerksLost(IEnumerable<PerkData> userPerks, int winStreak) =>
            analytics.SendWithLevel("perk_lost", new() { ["perks"] = string.Join(", ", userPerks), ["win_streak"] = winStreak });

        public void OnPerksReclaim(int diamondsCost) => analytics.SendWithLevel("perk_reclaim", new() { ["diamonds_cost"] = diamondsCost });

        // The extra offer counts towards is_collect_all too: three ordinary perks taken and the
        // extra one declined gives false. An empty list gives true.
        public void OnPerksChosen(IReadOnlyList<OfferedPerk> offered, bool isReroll, SuperNumber rerollCost)
        {
            Dictionary<string, object> context = new()
            {
                ["is_reroll"] = isReroll,
                ["reroll_cost"] = SuperNumber.AnalyticsDecimalAbs(rerollCost),
                ["is_collect_all"] = offered.All(offer => offer.IsChosen),
                ["win_streak"] = analytics.WinStreak,
                ["perks"] = string.Join(", ", analytics.Record<PerksData>().Perks),
            };
            // Extras are filtered out before pairing, so they use up no slot: ordinary, extra,
            // ordinary fills "one" and "two". With fewer offers than slots, the remaining keys are
            // absent.
            foreach (var (slot, offer) in slots.Zip(offered.Where(offer => !offer.IsExtra)))
                Describe(context, slot, offer);
            // Just the first extra offer is reported. Without one, the event has no bonus keys at
            // all.
            if (offered.FirstOrDefault(offer => offer.IsExtra) is { } extra)
            {
                Describe(context, "bonus", extra);
                context["bonus_with"] = extra.PaidWith;
                context["bonus_cost"] = SuperNumber.AnalyticsDecimalAbs(extra.Cost);
            }

            analytics.SendWithLevel("perk_impression", context);
        }

        // The list holds the declined perks as well, and the count holds the chosen ones alone.
        public void OnPerksRegain(IReadOnlyList<OfferedPerk> perksToSave) =>
            analytics.SendWithLevel(
                "perk_regain",
                new()
                {
                    ["regain_perks"] = perksToSave.Select(offer => $"{offer.Perk}: {offer.PaidWith} {offer.Cost}").ToList(),
                    ["perks_regained"] = perksToSave.Count(offer => offer.IsChosen),
                }
            );
    }

    /// <summary>
    /// Writes into the caller's dictionary and overwrites existing keys, so each offer in an event
    /// needs its own slot. Slot "two" gives two_n, two_r, two_b and two_s.
    /// </summary>
    static void Describe(Dictionary<string, object> context, string slot, OfferedPerk offer)
    {
        context[$"{slot}_n"] = offer.Perk.Type;
        context[$"{slot}_r"] = offer.Perk.Rarity;
        context[$"{slot}_b"] = offer.Bonus;
        context[$"{slot}_s"] = offer.IsChosen;
    }
}
