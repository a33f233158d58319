using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Scenes;

/// <summary>
/// Switches an object and all below it on or off, or destroys them. All are marked as active or inactive before the first hook runs.
/// </summary>
static class Activation
{
    static readonly Stack<List<Component>> spareLists = [];

    public static void Refresh(SceneObject root)
    {
        if (root.IsActiveInTree == root.ShouldBeActive)
            return;
        // Hooks may change the tree, so the components are collected before the first hook runs.
        var components = spareLists.TryPop(out var spare) ? spare : [];
        Flip(root, components);
        if (root.IsActiveInTree)
            Wake(components);
        else
            PutToSleep(components);
        components.Clear();
        spareLists.Push(components);
    }

    public static void Destroy(SceneObject root)
    {
        if (root.IsDestroyed)
            return;
        root.IsDestroyed = true;
        Refresh(root);
        MarkDestroyed(root);
        foreach (var component in root.All<Component>(inactive: true))
            component.Remove();
        root.Transform.Detach();
    }

    static void Flip(SceneObject target, List<Component> into)
    {
        if (target.IsActiveInTree == target.ShouldBeActive)
            return;
        target.IsActiveInTree = !target.IsActiveInTree;
        into.AddRange(CollectionsMarshal.AsSpan(target.ComponentList));
        foreach (var child in target.Transform.ChildList)
            Flip(child.Object, into);
    }

    static void Wake(List<Component> components)
    {
        foreach (var component in components)
            component.Create();
        foreach (var component in components)
            component.Refresh();
    }

    static void PutToSleep(List<Component> components)
    {
        foreach (var component in components)
            component.StopAll();
        foreach (var component in components)
            component.Withdraw();
        foreach (var component in components)
            component.Refresh();
    }

    static void MarkDestroyed(SceneObject target)
    {
        target.IsDestroyed = true;
        foreach (var child in target.Transform.ChildList)
            MarkDestroyed(child.Object);
    }
}
