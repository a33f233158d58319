namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>What the choice of boosters needs each time it is shown.</summary>
sealed record BoosterSelectionData(bool ShowBoosters, bool HaveFreeBoosters, Action OnFinished);
