/*
 * Keeps the contacts between switched-on colliders up to date, one Step at a time. Step sorts the
 * colliders, lets the grid propose pairs, and matches each overlapping pair to its running contact
 * or begins a new one. The step numbers then tell the events apart: an old LastStep means exit,
 * the current FirstStep enter, an earlier FirstStep stay. EndAll ends a collider's contacts at
 * once but leaves them in the step's list, and the next Step recycles them.
 */
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Collisions;

/// <summary>Finds the colliders that touch in a fixed step. Reports the exits first, then the enters and then the stays.</summary>
static class Touching
{
    static readonly List<Collider> colliders = [];
    static readonly CollisionGrid grid = new();
    static readonly List<(int First, int Second)> pairs = [];
    static readonly Stack<Contact> spare = [];
    static List<Contact> contacts = [];
    static List<Contact> earlier = [];
    static int step;

    public static ReadOnlySpan<Collider> Colliders => CollectionsMarshal.AsSpan(colliders);

    public static void Add(Collider collider) => colliders.Add(collider);

    public static void Remove(Collider collider) => colliders.Remove(collider);

    public static void EndAll(Collider collider)
    {
        // End takes the contact out of this list, which is what moves the loop on.
        while (collider.Contacts is [var contact, ..])
            contact.End();
    }

    public static void Step()
    {
        step++;
        (earlier, contacts) = (contacts, earlier);
        SortColliders();
        FindContacts();

        foreach (var contact in earlier)
        {
            if (contact.LastStep == step)
                continue;
            contact.End();
            spare.Push(contact);
        }
        earlier.Clear();
        foreach (var contact in contacts)
        {
            if (contact.FirstStep == step)
                contact.Enter();
        }
        foreach (var contact in contacts)
        {
            if (contact.FirstStep != step)
                contact.Stay();
        }
    }

    public static void Reset()
    {
        contacts.Clear();
        spare.Clear();
    }

    /// <summary>
    /// Orders by layer, then by object id: layer 2 with id 5 gives 2 * 2^32 + 5. The uint cast
    /// keeps a negative id from overwriting the layer bits.
    /// </summary>
    static long RankOf(Collider collider) => (long)collider.Object.Layer << 32 | (uint)collider.Object.Id;

    // An insertion sort is fast here, because only colliders that were just switched on or have changed their layer are out of place.
    static void SortColliders()
    {
        var sorted = CollectionsMarshal.AsSpan(colliders);
        long highest = long.MinValue;
        for (int i = 0; i < sorted.Length; i++)
        {
            var collider = sorted[i];
            long rank = RankOf(collider);
            if (rank >= highest)
            {
                highest = rank;
                continue;
            }
            // The collider at i - 1 holds the highest rank so far, so it has to move in any case
            // and the search can start there.
            int place = i - 1;
            while (place > 0 && RankOf(sorted[place - 1]) > rank)
                place--;
            sorted[place..i].CopyTo(sorted[(place + 1)..]);
            sorted[place] = collider;
        }
    }

    static void FindContacts()
    {
        pairs.Clear();
        grid.FindPairs(Colliders, pairs);
        foreach (var pair in pairs)
        {
            var (first, second) = (colliders[pair.First], colliders[pair.Second]);
            // Shape needs no new fitting here, because FindPairs has just fitted each collider.
            if (!first.Shape.Overlaps(second.Shape) || first.Object == second.Object || Physics.IsIgnored(first, second))
                continue;
            var contact = Between(first, second);
            if (contact is null)
            {
                contact = spare.TryPop(out var used) ? used : new Contact();
                contact.Begin(first, second, step);
            }
            contact.LastStep = step;
            contacts.Add(contact);
        }
    }

    static Contact? Between(Collider a, Collider b)
    {
        // Searches the shorter list. Both ends are compared, because a changed layer can reverse
        // the order of a pair while its contact lasts.
        var (fewer, other) = a.Contacts.Count < b.Contacts.Count ? (a, b) : (b, a);
        foreach (var contact in fewer.Contacts)
        {
            if (contact.First == other || contact.Second == other)
                return contact;
        }
        return null;
    }
}
