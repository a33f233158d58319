namespace Tumbrix.Foundations.Utils;

/// <summary>Finds the classes that features add, so that no list of them has to be kept.</summary>
public static class GameClasses
{
    /// <summary>The non-abstract classes that implement or extend <typeparamref name="T"/>, from its assembly, ordered by name.</summary>
    public static IEnumerable<Type> Of<T>() =>
        typeof(T)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .OrderBy(type => type.Name, StringComparer.Ordinal);

    public static IEnumerable<T> OneOfEach<T>() => Of<T>().Select(type => (T)Activator.CreateInstance(type)!);
}
