using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Chests;

/// <summary>Writes the built-in tables of chests in the short keys of a remote item.</summary>
static class ChestTableText
{
    public static string Entry(string condition, params string[] rewards) =>
        $$"""{ "K": "{{condition}}", "V": [{{string.Join(", ", rewards)}}] }""";

    /// <summary>A reward that takes so many different ones of its picks.</summary>
    public static string Slots(int count, params string[] picks) =>
        FormattableString.Invariant($$"""{ "A": [{ "K": 1, "V": {{count}} }], "B": [{{string.Join(", ", picks)}}], "C": true }""");

    public static string Pick(InventoryType type, object amount, int weight = 1) =>
        FormattableString.Invariant($$"""{ "K": {{(int)type}}, "V": { "K": {{weight}}, "V": "{{amount}}" } }""");
}
