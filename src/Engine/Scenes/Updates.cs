/*
 * Holds new components in one queue until RunUpdate starts them and sorts them into a list per
 * hook, which Run then walks. An entry keeps the component's Switches value from when it joined,
 * so a later change makes it stale and the next walk drops it. No late or fixed update reaches a
 * component before RunUpdate has taken it in.
 */
namespace Tumbrix.Engine.Scenes;

/// <summary>Calls the start and update hooks, in the order in which the components were switched on.</summary>
static class Updates
{
    const Hook PerFrame = Hook.Start | Hook.Update | Hook.LateUpdate | Hook.FixedUpdate;

    static readonly List<Entry> joining = [];
    static readonly List<Entry> update = [];
    static readonly List<Entry> lateUpdate = [];
    static readonly List<Entry> fixedUpdate = [];

    public static void Join(Component component)
    {
        if ((component.Hooks & PerFrame) != 0)
            joining.Add(new(component, component.Switches));
    }

    public static void RunUpdate()
    {
        StartNewcomers();
        Run(update, Hook.Update);
    }

    public static void RunLateUpdate() => Run(lateUpdate, Hook.LateUpdate);

    public static void RunFixedUpdate() => Run(fixedUpdate, Hook.FixedUpdate);

    public static void Reset()
    {
        joining.Clear();
        update.Clear();
        lateUpdate.Clear();
        fixedUpdate.Clear();
    }

    static void StartNewcomers()
    {
        // Components that join during a Start hook land beyond this count and wait for the next
        // RunUpdate.
        int count = joining.Count;
        for (int i = 0; i < count; i++)
        {
            var entry = joining[i];
            if (entry.IsStale)
                continue;
            var component = entry.Component;
            if (!component.HasStarted)
            {
                component.HasStarted = true;
                component.Run(Hook.Start);
            }
            // If Switches changed during Start, the entry is still added, but Run skips it as
            // stale.
            if ((component.Hooks & Hook.Update) != 0)
                update.Add(entry);
            if ((component.Hooks & Hook.LateUpdate) != 0)
                lateUpdate.Add(entry);
            if ((component.Hooks & Hook.FixedUpdate) != 0)
                fixedUpdate.Add(entry);
        }
        joining.RemoveRange(0, count);
    }

    static void Run(List<Entry> entries, Hook hook)
    {
        int kept = 0;
        for (int i = 0; i < entries.Count; i++)
        {
            var entry = entries[i];
            if (entry.IsStale)
                continue;
            // Closes gaps in place and keeps the order: if the second of three entries is stale,
            // the third moves to index 1 and the last slot is cut off.
            entries[kept++] = entry;
            entry.Component.Run(hook);
        }
        entries.RemoveRange(kept, entries.Count - kept);
    }

    readonly record struct Entry(Component Component, int Switches)
    {
        public bool IsStale => Component.Switches != Switches;
    }
}
