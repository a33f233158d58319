using System.Reflection;

namespace Tumbrix.Ui.Kit;

/// <summary>The fields in which a view keeps elements of its sketch.</summary>
public static class BoundFields
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, (FieldInfo Field, string Name)[]> known = new() { [typeof(View)] = [] };

    /// <summary>The fields that are null although their type says that they never are.</summary>
    public static IEnumerable<string> LeftEmpty(View view) =>
        Of(view.GetType())
            .Where(bound => bound.Field.GetValue(view) is null)
            .Where(bound => new NullabilityInfoContext().Create(bound.Field).ReadState == NullabilityState.NotNull)
            .Select(bound => $"{view.GetType().Name}.{bound.Name}");

    /// <summary>
    /// Names each element after its field: the element in <c>buy</c> becomes "Buy", which is how scripts and logs know it. Views keep
    /// their own names, unless they are widgets.
    /// </summary>
    internal static void NameElements(View view)
    {
        foreach (var (field, name) in Of(view.GetType()))
            if (field.GetValue(view) is Element element and (Widget or not View))
                element.Object.Name = name;
    }

    static (FieldInfo Field, string Name)[] Of(Type type)
    {
        if (known.TryGetValue(type, out var fields))
            return fields;
        var own = type.GetFields(Own).Where(field => (field.FieldType.GetElementType() ?? field.FieldType).IsAssignableTo(typeof(Element)));
        return known[type] = [.. Of(type.BaseType!), .. own.Select(field => (field, NameOf(field)))];
    }

    static string NameOf(FieldInfo field)
    {
        // The field behind a property is called "<Name>k__BackingField".
        string name = field.Name.TrimStart('<').Split('>')[0];
        return char.ToUpperInvariant(name[0]) + name[1..];
    }
}
