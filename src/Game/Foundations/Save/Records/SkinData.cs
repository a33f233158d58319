namespace Tumbrix.Foundations.Save.Records;

/// <summary>The id of the selected skin of each kind.</summary>
public sealed class SkinData : DataDictionary<SkinType, int>;
