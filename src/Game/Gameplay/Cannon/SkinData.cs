namespace Tumbrix.Gameplay.Cannon;

/// <summary>The id of the selected skin of each kind.</summary>
public sealed class SkinData : DataDictionary<SkinType, int>, ISavedRecord;
