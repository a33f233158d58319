/*
 * Finds by reflection the fields that DiContainer.Inject fills, and keeps the result for each
 * class. Of joins the marked fields of a class to those of its parents by calling itself up the
 * chain.
 */
using System.Reflection;

namespace Tumbrix.Core.Injection;

/// <summary>A field marked <see cref="InjectAttribute"/>. Each class is searched for such fields only once.</summary>
sealed record InjectionPoint(FieldInfo Field, string? Id, bool IsOptional)
{
    /// <summary>
    /// Each class is searched by itself, because GetFields on a derived class does not return its
    /// parents' private fields.
    /// </summary>
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, InjectionPoint[]> byClass = [];
    static readonly NullabilityInfoContext nullability = new();

    public static InjectionPoint[] Of(Type type)
    {
        if (!byClass.TryGetValue(type, out var points))
            byClass[type] = points = [.. DeclaredBy(type), .. type.BaseType is { } parent ? Of(parent) : []];
        return points;
    }

    static IEnumerable<InjectionPoint> DeclaredBy(Type type) =>
        from field in type.GetFields(OwnFields)
        let mark = field.GetCustomAttribute<InjectAttribute>()
        where mark != null
        select new InjectionPoint(field, mark.Id, nullability.Create(field).ReadState == NullabilityState.Nullable);
}
