namespace Tumbrix.Foundations.Utils;

/// <summary>Finds the classes that features add, so that nobody keeps a list of them.</summary>
public static class GameClasses
{
    /// <summary>The classes that are a <typeparamref name="T"/> and can be made, by name, in the assembly that declares it.</summary>
    public static IEnumerable<Type> Of<T>() =>
        typeof(T)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .OrderBy(type => type.Name, StringComparer.Ordinal);

    public static IEnumerable<T> OneOfEach<T>() => Of<T>().Select(type => (T)Activator.CreateInstance(type)!);
}
