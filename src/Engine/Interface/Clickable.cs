namespace Tumbrix.Engine.Interface;

/// <summary>Makes a box a button. Its listeners are called in the order in which they were added.</summary>
public class Clickable : Component
{
    public bool IsInteractable = true;

    /// <summary>
    /// Whether the escape key can click the button. If a tap could reach several such buttons, the key clicks the last one in the tree.
    /// </summary>
    public bool AnswersEscape;

    public event Action? Clicked;

    /// <summary>Raised with true when a press begins, and with false when the press ends, with or without a click.</summary>
    public event Action<bool>? HeldChanged;

    public bool IsHeld { get; private set; }

    /// <summary>All buttons that a tap could reach now.</summary>
    public static IEnumerable<Clickable> InReach => Scene.All<Clickable>().Where(button => button.IsInReach());

    public void RemoveAllListeners() => Clicked = null;

    /// <summary>Calls the click hooks of the object's components, as a tap does. The press and release hooks are not called.</summary>
    public void Click() => PointerHooks.Send(Object, Hook.Click);

    internal static void Escape() => InReach.LastOrDefault(button => button.AnswersEscape)?.Click();

    protected virtual void Act() => Guard.Raise(Clicked);

    protected override void OnCreate() => Object.Box.TakesInput = true;

    protected override void OnDisable() => Hold(false);

    protected override void OnPress() => Hold(IsInteractable);

    protected override void OnRelease() => Hold(false);

    protected override void OnClick()
    {
        if (IsInteractable)
            Act();
    }

    bool IsInReach() => Object.IsActiveInTree && Sight.TapPoint(Object) is not null;

    void Hold(bool isHeld)
    {
        if (IsHeld == isHeld)
            return;
        IsHeld = isHeld;
        Guard.Raise(HeldChanged, isHeld);
    }
}
