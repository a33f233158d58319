using System.Collections;
using System.Reflection;

namespace Tumbrix.Foundations.Save;

/// <summary>
/// Finds values that the game can't have stored: a number that is not finite or lies outside the bounds of its
/// <see cref="WithinAttribute"/>, or an unknown member of an enumeration. For a field without that attribute, the end of the field's name
/// decides the bounds.
/// </summary>
public static class Impossible
{
    /// <summary>The largest power of 1000 that an amount can have.</summary>
    const int LargestExponent = 10_000;

    static readonly WithinAttribute finite = new(double.MinValue);

    // -1 stands for "none". Times are Unix seconds or durations in seconds. The game adds to them, and the sum must fit into a DateTime.
    static readonly (string[] Endings, WithinAttribute Bounds)[] usualBounds =
    [
        (["Level", "Tier"], new(-1, 1_000_000)),
        (["Count", "Index"], new(-1, 2_000_000_000)),
        (["Time", "Timestamp", "Date", "Seconds"], new(-62e9, 100e9)),
    ];

    static readonly Dictionary<Type, (FieldInfo Field, WithinAttribute Bounds)[]> fields = [];

    /// <summary>The record's first impossible value and where it is; null for a sound record.</summary>
    public static string? In(object record) => Find(record, finite, dropsUnknown: false)?.ToString();

    /// <summary>Like <see cref="In"/>, for a value that was just read. Drops list entries with an unknown id.</summary>
    internal static string? InRead(object? value) => Find(value, finite, dropsUnknown: true)?.ToString();

    static Fault? Find(object? value, WithinAttribute bounds, bool dropsUnknown) =>
        value switch
        {
            null or string or bool or DateTime => null,
            Enum id => IsKnown(id) ? null : new($" is the unknown {id}", IsUnknownId: true),
            SuperNumber amount => IsWithin(amount, bounds) ? null : new($" is {NumberText.Of(amount.Value)} x 1000^{amount.NotationInt}"),
            IConvertible number => bounds.Holds(number.ToDouble(null)) ? null : new($" is {NumberText.Of(number.ToDouble(null))}"),
            IDictionary map => InEach(map.Values, map.GetType().GetCustomAttribute<WithinAttribute>() ?? bounds, dropsUnknown)
                ?? InFields(map, dropsUnknown),
            IList { IsFixedSize: false } list when dropsUnknown => InList(list, bounds),
            IEnumerable entries => InEach(entries, bounds, dropsUnknown),
            _ => InFields(value, dropsUnknown),
        };

    /// <summary>A field that was never set holds zero, so zero is always known.</summary>
    static bool IsKnown(Enum id) =>
        Enum.IsDefined(id.GetType(), id) || ((IConvertible)id).ToInt64(null) == 0 || id.GetType().IsDefined(typeof(FlagsAttribute));

    static bool IsWithin(SuperNumber amount, WithinAttribute bounds) =>
        bounds.Holds(amount.Value) && amount.NotationInt is >= -LargestExponent and <= LargestExponent;

    static Fault? InEach(IEnumerable entries, WithinAttribute bounds, bool dropsUnknown)
    {
        foreach (var entry in entries)
            if (Find(entry, bounds, dropsUnknown) is { } fault)
                return fault;
        return null;
    }

    static Fault? InList(IList list, WithinAttribute bounds)
    {
        for (var i = list.Count - 1; i >= 0; i--)
        {
            if (Find(list[i], bounds, dropsUnknown: true) is not { } fault)
                continue;
            if (!fault.IsUnknownId)
                return fault;
            Log.Warning($"A stored entry is dropped: {list[i]!.GetType().Name}{fault.Text}");
            list.RemoveAt(i);
        }
        return null;
    }

    static Fault? InFields(object owner, bool dropsUnknown)
    {
        var type = owner.GetType();
        if (!fields.TryGetValue(type, out var stored))
            fields[type] = stored = [.. SaveContracts.StoredFields(type).Select(field => (field, BoundsOf(field)))];
        foreach (var (field, bounds) in stored)
            if (Find(field.GetValue(owner), bounds, dropsUnknown) is { } fault)
                return fault with { Text = $".{field.Name}{fault.Text}" };
        return null;
    }

    static WithinAttribute BoundsOf(FieldInfo field) =>
        field.GetCustomAttribute<WithinAttribute>()
        ?? Array.Find(usualBounds, usual => usual.Endings.Any(ending => field.Name.EndsWith(ending, StringComparison.Ordinal))).Bounds
        ?? finite;

    sealed record Fault(string Text, bool IsUnknownId = false)
    {
        public override string ToString() => Text[0] == '.' ? Text[1..] : $"a value{Text}";
    }
}
