namespace Tumbrix.Engine.Interface;

/// <summary>
/// A button that is on or off. In a <see cref="CheckGroup"/> a tap turns it on and raises <see cref="Changed"/>, even if it was on already.
/// </summary>
public sealed class Checkable : Clickable
{
    bool isChecked;

    public event Action<bool>? Changed;

    public CheckGroup? Group { get; internal set; }

    public bool IsChecked
    {
        get => isChecked;
        set
        {
            if (isChecked != value)
                Turn(value);
        }
    }

    /// <summary>Sets the state without telling any listener.</summary>
    public void SetQuietly(bool on)
    {
        isChecked = on;
        if (on)
            Group?.TurnOthersOff(this, quietly: true);
    }

    protected override void Act()
    {
        Turn(Group is not null || !isChecked);
        base.Act();
    }

    void Turn(bool on)
    {
        isChecked = on;
        if (on)
            Group?.TurnOthersOff(this, quietly: false);
        Guard.Raise(Changed, on);
    }
}
