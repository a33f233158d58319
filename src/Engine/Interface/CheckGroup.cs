namespace Tumbrix.Engine.Interface;

/// <summary>Toggles of which at most one is on. Before a toggle tells its listeners that it is on, the other toggles go off.</summary>
public sealed class CheckGroup
{
    readonly List<Checkable> members = [];

    public void Add(Checkable member)
    {
        member.Group = this;
        members.Add(member);
    }

    internal void TurnOthersOff(Checkable chosen, bool quietly)
    {
        foreach (var other in members.FindAll(member => member != chosen && member.IsAlive()))
            if (quietly)
                other.SetQuietly(false);
            else
                other.IsChecked = false;
    }
}
