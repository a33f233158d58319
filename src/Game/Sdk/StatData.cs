namespace Tumbrix.Sdk;

/// <summary>The player's lifetime statistics.</summary>
public sealed class StatData : DataDictionary<StatType, long>, ISavedRecord;
