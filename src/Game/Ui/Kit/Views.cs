/*
 * Keeps one template for each view type and lookup path, and makes views by copying it. Both paths
 * use Built, so a view is built as soon as it is added to its root.
 */
namespace Tumbrix.Ui.Kit;

/// <summary>Makes views, and hands out their templates for pools and repeated rows.</summary>
public static class Views
{
    static readonly Dictionary<Type, Template<View>> byType = [];

    public static T Make<T>(Transform? parent)
        where T : View, new() => TemplateOf<T>().Copy(parent);

    public static Template<T> TemplateOf<T>()
        where T : View, new() => Recipe<T>.Template;

    public static Template<View> TemplateOf(Type type)
    {
        if (!byType.TryGetValue(type, out var template))
            byType[type] = template = new(type.Name, root => Built((View)root.Add(type)));
        return template;
    }

    static T Built<T>(T view)
        where T : View
    {
        view.Build();
        return view;
    }

    /// <summary>
    /// Each T has its own static field, which serves as a cache without a dictionary.
    /// </summary>
    static class Recipe<T>
        where T : View, new()
    {
        public static readonly Template<T> Template = new(typeof(T).Name, root => Built(root.Add<T>()));
    }
}
