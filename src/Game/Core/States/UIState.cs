namespace Tumbrix.Core.States;

/// <summary>A part of the interface that the player can be in.</summary>
public abstract class UIState : UIStateStorage
{
    public bool IsActive { get; private set; }

    /// <summary>Null for the children of the root.</summary>
    public UIState? Parent => Storage as UIState;

    internal string Name => GetType().Name.Replace("UIState", "", StringComparison.Ordinal);

    internal UIStateStorage Storage { get; init; } = null!;

    /// <summary>The child state that becomes the current one when this state is entered.</summary>
    protected Type? DefaultStateType { get; init; }

    public bool IsActiveWithParents() => IsActive && Parent?.IsActiveWithParents() != false;

    public override void GoTo(Type type)
    {
        if (IsActiveWithParents())
            base.GoTo(type);
        else
            Log.Error("Can't change sub state if parent state is not active with its parent (and parent of parent)!");
    }

    internal void Activate()
    {
        IsActive = true;
        if (DefaultStateType != null)
            GoTo(DefaultStateType);
    }

    internal void Deactivate() => IsActive = false;

    internal override void Announce(UIState? previous, UIState next) => Storage.Announce(previous, next);
}
