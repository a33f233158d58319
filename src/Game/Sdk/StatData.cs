namespace Tumbrix.Sdk;

/// <summary>The player's statistics by <see cref="StatType"/>.</summary>
public sealed class StatData : DataDictionary<StatType, long>, ISavedRecord;
