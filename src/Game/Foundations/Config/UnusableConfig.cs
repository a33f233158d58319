using System.Collections;
using System.Reflection;

namespace Tumbrix.Foundations.Config;

/// <summary>Finds values in a remote item that could break the game, such as null rows and numbers out of bounds.</summary>
static class UnusableConfig
{
    /// <summary>A number up to this size is never too large, unless it has bounds of its own.</summary>
    const double LargestAnywhere = 1_000_000_000;

    /// <summary>A number beyond <see cref="LargestAnywhere"/> may be at most this many times the largest shipped one.</summary>
    const double MostGrowth = 1000;

    /// <summary>The item's first fault and where it is; null for an item that can be used.</summary>
    public static string? FaultOf(RemoteConfigs item, RemoteConfigs shipped) => InMembers(item, [shipped]);

    /// <param name="shipped">The values in the same place of the shipped copy. All rows of a list count as one place.</param>
    /// <param name="member">The member that holds the value; null for a row of a list.</param>
    static string? Find(object? value, List<object?> shipped, MemberInfo? member = null) =>
        value switch
        {
            null => shipped.Count > 0 && !shipped.Contains(null) ? " is missing" : null,
            int or long or float or double => OfNumber(ToDouble(value), shipped, member),
            IConvertible or Curve => null,
            IEnumerable => InRows([.. Rows(value)], shipped, member?.IsDefined(typeof(MayBeEmptyAttribute)) == true),
            Vector2 or Vector3 => InMembers(value, []),
            _ => InMembers(value, [.. shipped.OfType<object>().Where(value.GetType().IsInstanceOfType)]),
        };

    static string? OfNumber(double number, List<object?> shipped, MemberInfo? member) =>
        !double.IsFinite(number) ? " is not finite"
        : member?.GetCustomAttribute<WithinAttribute>() is { } bounds ? (bounds.Holds(number) ? null : $" can't be {NumberText.Of(number)}")
        : number < 0 && shipped.Count > 0 && shipped.TrueForAll(other => other is not null && ToDouble(other) >= 0) ? " is negative"
        : Math.Abs(number) > Math.Max(LargestAnywhere, MostGrowth * LargestOf(shipped)) ? " is out of all proportion"
        : null;

    static double LargestOf(List<object?> shipped) => shipped.OfType<object>().Select(ToDouble).Select(Math.Abs).DefaultIfEmpty().Max();

    static double ToDouble(object number) => ((IConvertible)number).ToDouble(null);

    static string? InRows(List<object?> rows, List<object?> shipped, bool mayBeEmpty)
    {
        if (rows.Count == 0)
            return !mayBeEmpty && shipped.Count > 0 && shipped.TrueForAll(list => Rows(list).Any()) ? " is empty" : null;
        List<object?> shippedRows = [.. shipped.SelectMany(Rows)];
        return rows.Contains(null) ? " has a null row" : rows.Select(row => Find(row, shippedRows)).FirstOrDefault(fault => fault != null);
    }

    static string? InMembers(object owner, List<object> shipped)
    {
        foreach (var member in ConfigContracts.MembersOf(owner.GetType()).Where(member => member.DeclaringType != typeof(RemoteConfigs)))
        {
            List<object?> counterparts = [.. shipped.Select(other => Read(member, other))];
            if (Find(Read(member, owner), counterparts, member) is { } fault)
                return $".{member.Name}{fault}";
        }
        return null;
    }

    static IEnumerable<object?> Rows(object? list) => ((list as IDictionary)?.Values ?? list as IEnumerable)?.Cast<object?>() ?? [];

    static object? Read(MemberInfo member, object owner) =>
        member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);
}
