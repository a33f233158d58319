namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>What a <see cref="BoosterSelectionView"/> needs each time it is shown.</summary>
sealed record BoosterSelectionData(bool ShowBoosters, bool HaveFreeBoosters, Action OnFinished);
