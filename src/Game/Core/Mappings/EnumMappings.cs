using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace Tumbrix.Core.Mappings;

/// <summary>
/// Says which values of different enumerations mean the same thing, such as a coin drop and the coins in the wallet. If a value is in
/// several rows, the first of them counts. The file must begin with an empty row, or <c>None</c> would mean the same as a real value.
/// </summary>
public sealed class EnumMappings
{
    [JsonProperty]
    readonly List<MultiEnumMappingEntry> mappings = [];
    Dictionary<(Type, int), MultiEnumMappingEntry>? rowsByValue;

    public MultiEnumMappingEntry? GetMapping<T>(T enumValue)
        where T : struct, Enum => (rowsByValue ??= Index()).GetValueOrDefault((typeof(T), Unsafe.BitCast<T, int>(enumValue)));

    Dictionary<(Type, int), MultiEnumMappingEntry> Index()
    {
        Dictionary<(Type, int), MultiEnumMappingEntry> rows = [];
        var columns = typeof(MultiEnumMappingEntry).GetFields();
        foreach (var row in mappings)
        foreach (var column in columns)
            rows.TryAdd((column.FieldType, (int)column.GetValue(row)!), row);
        return rows;
    }
}
