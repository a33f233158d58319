/*
 * Tests references with property patterns, which null fails without throwing; a component also
 * counts as dead once its object is destroyed, even if it was never removed itself.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tumbrix.Engine.Scenes;

/// <summary><c>x.IsAlive()</c> is false if x is null, destroyed or removed.</summary>
public static class Liveness
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? sceneObject) => sceneObject is { IsDestroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Transform? transform) => transform is { Object.IsDestroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? component) =>
        component is { IsRemoved: false, Object.IsDestroyed: false };
}
