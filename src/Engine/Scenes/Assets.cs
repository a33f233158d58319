/*
 * Maps addresses to methods found by reflection and caches what they return. Include has to run
 * before an address is asked for, as it fills recipes and shelves. Get looks in made and, on a
 * miss, lets Make use the method for the exact address or else the shelf method for its folder.
 * The result stays in made until Reset, even a null, so a failed address isn't tried again before
 * then.
 */
using System.Reflection;

namespace Tumbrix.Engine.Scenes;

/// <summary>
/// Finds templates and data objects by address, and keeps them for the next call. An unknown address gives null and one log line.
/// </summary>
public static class Assets
{
    static readonly HashSet<Assembly> included = [];
    static readonly Dictionary<string, MethodInfo> recipes = [];
    static readonly Dictionary<string, MethodInfo> shelves = [];
    static readonly Dictionary<string, object?> made = [];

    public static IReadOnlyCollection<string> Addresses => recipes.Keys;

    /// <summary>Learns the addresses of an assembly's <see cref="TemplatesAttribute"/> classes, for the life of the process.</summary>
    public static void Include(Assembly assembly)
    {
        // Reading an assembly twice would throw at shelves.Add for its folders and report its
        // addresses as duplicates.
        if (!included.Add(assembly))
            return;
        // Static classes are both abstract and sealed to the runtime, which is how they are picked
        // out here.
        var methods = assembly
            .GetTypes()
            .Where(type => type is { IsAbstract: true, IsSealed: true } && type.IsDefined(typeof(TemplatesAttribute)))
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic));
        foreach (var method in methods)
        {
            if (method.GetCustomAttribute<ShelfAttribute>()?.Folder is { } folder)
                shelves.Add(folder, method);
            // The first method keeps a disputed address; a folder given twice throws above
            // instead.
            if (method.GetCustomAttribute<AddressAttribute>()?.Address is { } address && !recipes.TryAdd(address, method))
                Log.Error($"The address {address} is given twice: in {recipes[address].DeclaringType} and {method.DeclaringType}.");
        }
    }

    public static bool Has(string address) => recipes.ContainsKey(address) || FromShelf(address) is not null;

    /// <summary>
    /// Returns the asset at an address. For a template, call <c>Get&lt;Template&lt;LightningArc&gt;&gt;("Elements/LightningArc")</c>.
    /// </summary>
    public static T? Get<T>(string address)
        where T : class
    {
        if (typeof(T) == typeof(Sprite) && Sprite.Find(address) is T sprite)
            return sprite;
        if (!made.TryGetValue(address, out object? asset))
            made[address] = asset = Make(address);
        // An asset of another type stays cached, so a caller who asks for the right type still
        // gets it.
        if (asset is not (null or T))
            Log.ErrorOnce($"The asset {address} is a {asset.GetType()}, not a {typeof(T)}.");
        return asset as T;
    }

    /// <summary>Returns the asset in the next frame.</summary>
    public static async Task<T?> Load<T>(string address, CancellationToken token = default)
        where T : class
    {
        await Wait.Frame.AsTask(token);
        return Get<T>(address);
    }

    internal static void Reset() => made.Clear();

    static object? Make(string address)
    {
        if (!recipes.TryGetValue(address, out var method))
        {
            object? shelved = FromShelf(address);
            if (shelved is null)
                Log.Error($"There is no asset at {address}.");
            return shelved;
        }
        try
        {
            // A method without parameters returns the asset itself; one that takes a SceneObject
            // becomes the recipe of a template and isn't run here.
            return method.GetParameters().Length == 0 ? method.Invoke(null, null) : MakeTemplate(address, method);
        }
        catch (TargetInvocationException exception)
        {
            Log.Exception(exception.InnerException!, $"The asset {address}");
            return null;
        }
    }

    /// <summary>
    /// Splits at the first slash only, so "A/B/C" asks folder "A" for "B/C"; an address without a
    /// slash has no shelf and gives null.
    /// </summary>
    static object? FromShelf(string address) =>
        address.Split('/', 2) is [var folder, var name] ? shelves.GetValueOrDefault(folder)?.Invoke(null, [name]) : null;

    static object? MakeTemplate(string address, MethodInfo method)
    {
        var recipe = method.CreateDelegate(typeof(Func<,>).MakeGenericType(typeof(SceneObject), method.ReturnType));
        string name = address[(address.LastIndexOf('/') + 1)..];
        return Activator.CreateInstance(typeof(Template<>).MakeGenericType(method.ReturnType), name, recipe);
    }
}
