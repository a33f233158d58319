/*
 * Runs the touch hooks of the components on both colliders' objects. Begin enters the contact into
 * both colliders' lists, Enter picks the listeners, and Stay and End run only those picked. A hook
 * that switches a collider off can end the contact while Enter or Stay is still looping, so both
 * loops check IsOver.
 */
namespace Tumbrix.Engine.Collisions;

/// <summary>A touch of two colliders, from its beginning to its end.</summary>
sealed class Contact
{
    const Hook AnyTouch = Hook.TouchEnter | Hook.TouchStay | Hook.TouchExit;

    readonly List<(Component Listener, Collider Other)> hearers = [];

    public Collider First { get; private set; } = null!;
    public Collider Second { get; private set; } = null!;
    public bool IsOver { get; private set; }
    public int FirstStep { get; private set; }
    public int LastStep { get; set; }

    public void Begin(Collider first, Collider second, int step)
    {
        First = first;
        Second = second;
        IsOver = false;
        FirstStep = step;
        first.Contacts.Add(this);
        second.Contacts.Add(this);
    }

    public void Enter()
    {
        Enter(First, Second);
        Enter(Second, First);
    }

    public void Stay()
    {
        for (int i = 0; i < hearers.Count && !IsOver; i++)
            hearers[i].Listener.Run(Hook.TouchStay, hearers[i].Other);
    }

    public void End()
    {
        if (IsOver)
            return;
        // Set before the hooks run, so that a nested End returns at once instead of reporting the
        // exit twice.
        IsOver = true;
        First.Contacts.Remove(this);
        Second.Contacts.Remove(this);
        foreach (var (listener, other) in hearers)
            listener.Run(Hook.TouchExit, other);
        hearers.Clear();
    }

    void Enter(Collider own, Collider other)
    {
        var components = own.Object.ComponentList;
        for (int i = 0; i < components.Count && !IsOver; i++)
        {
            if ((components[i].Hooks & AnyTouch) == 0)
                continue;
            // Listed before its hook runs, so that a component whose TouchEnter ends the contact
            // still gets its TouchExit.
            hearers.Add((components[i], other));
            components[i].Run(Hook.TouchEnter, other);
        }
    }
}
