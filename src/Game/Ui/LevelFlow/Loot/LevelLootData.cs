namespace Tumbrix.Ui.LevelFlow.Loot;

/// <summary>One showing of the <see cref="LevelLootView"/>.</summary>
sealed record LevelLootData(bool IsWin, Action OnFinish);
