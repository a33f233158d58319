using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Calculates what missions and chests pay, what each castle level costs, and how much power it gives.</summary>
public static class MissionRules
{
    static SuperNumber FromTable(int[] table, float growFactor, int index) =>
        index < table.Length ? table[Math.Max(0, index)] : table[^1] * MathF.Pow(growFactor, index - table.Length + 1);

    extension(MapEventSimulationState state)
    {
        public MissionGenerationPreset MissionsPack =>
            state.Config.MissionGenerations[state.GetMissionsPackIndex(state.MissionsData.CompletedCount)];

        /// <summary>How often the player has moved on to better-paid missions.</summary>
        public int GetMissionsGeneration() => state.MissionsData.TotalRefreshCount;

        int GetMissionsPackIndex(int completedCount) =>
            Math.Min(state.GetBotMissionsGenerationByCompletedCount(completedCount), state.Config.MissionGenerations.Length - 1);

        /// <summary>
        /// Returns how many whole packs of missions have been completed. Packs beyond the table are as large as the last pack in it.
        /// </summary>
        internal int GetBotMissionsGenerationByCompletedCount(int completedCount)
        {
            var packs = state.Config.MissionGenerations;
            var sum = 0;
            for (var index = 0; index < packs.Length; index++)
            {
                sum += packs[index].MissionsCount;
                if (sum > completedCount)
                    return index;
            }
            return packs.Length + (packs is [.., { MissionsCount: > 0 and var last }] ? (completedCount - sum) / last : 0);
        }

        internal SuperNumber GetResourcesReward(int generation) =>
            FromTable(state.Config.ResourcesReward, state.Config.ResourcesRewardGrowFactor, generation);

        public SuperNumber GetBattleReward(int generation) =>
            FromTable(state.Config.BattleReward, state.Config.BattleRewardGrowFactor, generation);

        /// <summary>The price in metal for raising a castle to this level.</summary>
        internal SuperNumber GetUpgradeCost(int level) =>
            FromTable(state.Config.CastleUpgradePrices, state.Config.CastleUpgradePriceGrowFactor, level);

        internal SuperNumber CalcPlayerPower(int level) =>
            FromTable(state.Config.CastleUpgradePowers, state.Config.CastleUpgradePowerGrowFactor, level);

        public SuperNumber GetLocalPlayerUpgradeCost(int levelOffset) => state.GetUpgradeCost(state.LocalPlayer!.Level + levelOffset);

        public SuperNumber CalcLocalPlayerPower(int levelOffset) => state.CalcPlayerPower(state.LocalPlayer?.Level + levelOffset ?? 0);

        /// <summary>The metal that a resource mission pays. The amount is fixed when the march is sent.</summary>
        public SuperNumber GetResourceMissionReward(int nodeId) =>
            state.GetResourcesReward(
                Array.Find(state.MissionsData.Missions, mission => mission.NodeId == nodeId)?.GenerationIndex
                    ?? state.GetMissionsGeneration()
            );

        internal bool IsGoldenChestCapturedByLocalPlayer(int chestId) =>
            state.GoldenChestMissions[chestId].OwnerId == state.LocalPlayer?.Id;

        internal TimeSpan TimeToFullSpawn(int chestId) =>
            state.GoldenChestMissions[chestId].FullSpawnTimestamp.ToUtcDateTime() - state.Time;

        /// <param name="firstPlayer">Whether the player arrived first. If not, there is less metal, but no fewer diamonds.</param>
        internal (InventoryType Type, SuperNumber Amount) GetChestReward(bool firstPlayer)
        {
            var chest = state.Config.GoldenChest;
            return chest.RewardType == GoldenChestSetup.Reward.Diamonds
                ? (InventoryType.Diamond, chest.RewardAmount)
                : (
                    InventoryType.MapMetal,
                    state.GetResourcesReward(state.GetMissionsGeneration()) * (firstPlayer ? chest.RewardAmount : chest.RewardAmountFail)
                );
        }
    }
}
