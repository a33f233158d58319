namespace Tumbrix.Engine.Interface;

/// <summary>Toggles of which at most one is on. The others go off before the new one tells its listeners.</summary>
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
