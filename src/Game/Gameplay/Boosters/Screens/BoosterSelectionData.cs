namespace Tumbrix.Gameplay.Boosters.Screens;

/// <summary>One showing of the choice of boosters.</summary>
sealed record BoosterSelectionData(bool ShowBoosters, bool HaveFreeBoosters, Action OnFinished);
