using System.Reflection;

namespace Tumbrix.Engine.Scenes;

/// <summary>The hooks of <see cref="Component"/>, each named like its method without the "On".</summary>
[Flags]
enum Hook
{
    None = 0,
    Create = 1 << 0,
    Enable = 1 << 1,
    Start = 1 << 2,
    Update = 1 << 3,
    LateUpdate = 1 << 4,
    FixedUpdate = 1 << 5,
    Disable = 1 << 6,
    Destroy = 1 << 7,
    Press = 1 << 8,
    Release = 1 << 9,
    Click = 1 << 10,
    DragStart = 1 << 11,
    Drag = 1 << 12,
    DragEnd = 1 << 13,
    TouchEnter = 1 << 14,
    TouchStay = 1 << 15,
    TouchExit = 1 << 16,
}

/// <summary>Finds once per class which hooks it overrides, so that the others are never called.</summary>
static class Hooks
{
    static readonly Dictionary<Type, Hook> overridden = new() { [typeof(Component)] = Hook.None };

    public static Hook Of(Type type)
    {
        if (overridden.TryGetValue(type, out var hooks))
            return hooks;
        hooks = Of(type.BaseType!);
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            bool overridesComponent = method.IsVirtual && method.GetBaseDefinition().DeclaringType == typeof(Component);
            if (overridesComponent && Enum.TryParse(method.Name.AsSpan("On".Length), out Hook hook))
                hooks |= hook;
        }
        return overridden[type] = hooks;
    }
}
