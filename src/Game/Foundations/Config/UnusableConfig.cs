using System.Collections;
using System.Reflection;

namespace Tumbrix.Foundations.Config;

/// <summary>
/// Finds what a remote item lacks, by the shipped copy: the code has only ever met that, and may count on whatever it always has.
/// So no row is null, no number infinite, and no value null or list empty where every shipped one is filled.
/// </summary>
static class UnusableConfig
{
    /// <summary>The first such fault and where it is; null for an item that can be used.</summary>
    public static string? FaultOf(RemoteConfigs item, RemoteConfigs shipped) => InMembers(item, [shipped]);

    /// <param name="shipped">All that the shipped copy has in this place, from each row of the lists on the way here.</param>
    static string? Find(object? value, List<object?> shipped, bool mayBeEmpty = false) =>
        value switch
        {
            null => shipped.Count > 0 && !shipped.Contains(null) ? " is missing" : null,
            float or double => double.IsFinite(((IConvertible)value).ToDouble(null)) ? null : " is not finite",
            IConvertible or Curve => null,
            IEnumerable => InRows([.. Rows(value)], shipped, mayBeEmpty),
            _ => InMembers(value, [.. shipped.OfType<object>().Where(value.GetType().IsInstanceOfType)]),
        };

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
            if (Find(Read(member, owner), counterparts, member.IsDefined(typeof(MayBeEmptyAttribute))) is { } fault)
                return $".{member.Name}{fault}";
        }
        return null;
    }

    static IEnumerable<object?> Rows(object? list) => ((list as IDictionary)?.Values ?? list as IEnumerable)?.Cast<object?>() ?? [];

    static object? Read(MemberInfo member, object owner) =>
        member is FieldInfo field ? field.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);
}
